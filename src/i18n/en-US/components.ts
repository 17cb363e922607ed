import {loginTextsEnUS} from './components/login';
import {generalComponentTextsEnUS} from './components/general';
import {controlTextsEnUS} from './components/controls';
import {formRowTextsEnUS} from './components/formRows';
import {homeTextsEnUS} from './components/home';
import {roleSummaryTextsEnUS} from './components/roleSummaries';
import {listAndDetailTextsEnUS} from './components/listsAndDetails';
import {listCardTextsEnUS} from './components/listCards';
import {homeBoardTextsEnUS} from './components/homeBoards';
import {scanResultTextsEnUS} from './components/scanResults';
import {outputRegistrationModeTextsEnUS} from './components/outputRegistrationModes';
import {deliveryRouteTextsEnUS} from './components/deliveryRoutes';
import {productionCardTextsEnUS} from './components/productionCards';
import {orderAndCustomerCardTextsEnUS} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsEnUS} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsEnUS} from './components/stockAndPurchaseCards';
import {financeCardTextsEnUS} from './components/financeCards';
import {formItemTextsEnUS} from './components/formItems';
import {documentFlowTextsEnUS} from './components/documentFlows';

export const ComponentsDictionaryEnUS = [
  () => loginTextsEnUS,
  () => generalComponentTextsEnUS,
  () => controlTextsEnUS,
  () => formRowTextsEnUS,
  () => homeTextsEnUS,
  () => roleSummaryTextsEnUS,
  () => listAndDetailTextsEnUS,
  () => listCardTextsEnUS,
  () => homeBoardTextsEnUS,
  () => scanResultTextsEnUS,
  () => outputRegistrationModeTextsEnUS,
  () => deliveryRouteTextsEnUS,
  () => productionCardTextsEnUS,
  () => orderAndCustomerCardTextsEnUS,
  () => deliveryAndInstallationCardTextsEnUS,
  () => stockAndPurchaseCardTextsEnUS,
  () => financeCardTextsEnUS,
  () => formItemTextsEnUS,
  () => documentFlowTextsEnUS,
] as const;
