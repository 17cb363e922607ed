import {registerCharts} from '@/charts/register';
import {registerOrders} from '@/orders/register';
import {registerWarehouse} from '@/warehouse/register';

/** Every room with documents or modules of its own introduces itself, once, before anything is shown. */
export function registerKinds() {
  registerCharts();
  registerOrders();
  registerWarehouse();
}
