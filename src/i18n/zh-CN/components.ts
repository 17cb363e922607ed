import {loginTextsZhCN} from './components/login';
import {generalComponentTextsZhCN} from './components/general';
import {controlTextsZhCN} from './components/controls';
import {formRowTextsZhCN} from './components/formRows';
import {homeTextsZhCN} from './components/home';
import {roleSummaryTextsZhCN} from './components/roleSummaries';
import {listAndDetailTextsZhCN} from './components/listsAndDetails';
import {listCardTextsZhCN} from './components/listCards';
import {homeBoardTextsZhCN} from './components/homeBoards';
import {scanResultTextsZhCN} from './components/scanResults';
import {outputRegistrationModeTextsZhCN} from './components/outputRegistrationModes';
import {deliveryRouteTextsZhCN} from './components/deliveryRoutes';
import {productionCardTextsZhCN} from './components/productionCards';
import {orderAndCustomerCardTextsZhCN} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsZhCN} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsZhCN} from './components/stockAndPurchaseCards';
import {financeCardTextsZhCN} from './components/financeCards';
import {formItemTextsZhCN} from './components/formItems';
import {documentFlowTextsZhCN} from './components/documentFlows';

export const ComponentsDictionaryZhCN = [
  () => loginTextsZhCN,
  () => generalComponentTextsZhCN,
  () => controlTextsZhCN,
  () => formRowTextsZhCN,
  () => homeTextsZhCN,
  () => roleSummaryTextsZhCN,
  () => listAndDetailTextsZhCN,
  () => listCardTextsZhCN,
  () => homeBoardTextsZhCN,
  () => scanResultTextsZhCN,
  () => outputRegistrationModeTextsZhCN,
  () => deliveryRouteTextsZhCN,
  () => productionCardTextsZhCN,
  () => orderAndCustomerCardTextsZhCN,
  () => deliveryAndInstallationCardTextsZhCN,
  () => stockAndPurchaseCardTextsZhCN,
  () => financeCardTextsZhCN,
  () => formItemTextsZhCN,
  () => documentFlowTextsZhCN,
] as const;
