import {registerCharts} from '@/charts/register';
import {registerCustomers} from '@/customers/register';
import {registerDelivery} from '@/delivery/register';
import {registerFinance} from '@/finance/register';
import {registerInstallation} from '@/installation/register';
import {registerOrders} from '@/orders/register';
import {registerOutput} from '@/output/register';
import {registerProduction} from '@/production/register';
import {registerPurchasing} from '@/purchasing/register';
import {registerReports} from '@/reports/register';
import {registerWarehouse} from '@/warehouse/register';

/** Every room with documents or modules of its own introduces itself, once, before the first login. */
export function registerKinds() {
  registerOrders();
  registerProduction();
  registerOutput();
  registerDelivery();
  registerInstallation();
  registerCustomers();
  registerWarehouse();
  registerPurchasing();
  registerFinance();
  registerCharts();
  registerReports();
}
