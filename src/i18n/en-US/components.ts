import {roleSummaryTextsEnUS} from './components/roleSummaries';
import {homeBoardTextsEnUS} from './components/homeBoards';
import {listCardTextsEnUS} from './components/listCards';
import {scanResultTextsEnUS} from './components/scanResults';
import {outputRegistrationModeTextsEnUS} from './components/outputRegistrationModes';
import {deliveryRouteTextsEnUS} from './components/deliveryRoutes';
import {productionCardTextsEnUS} from './components/productionCards';
import {orderAndCustomerCardTextsEnUS} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsEnUS} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsEnUS} from './components/stockAndPurchaseCards';
import {financeCardTextsEnUS} from './components/financeCards';
import {formItemTextsEnUS} from './components/formItems';
import {loginTextsEnUS} from './components/login';
import {formRowTextsEnUS} from './components/formRows';
import {controlTextsEnUS} from './components/controls';
import {homeTextsEnUS} from './components/home';
import {documentFlowTextsEnUS} from './components/documentFlows';
import {listAndDetailTextsEnUS} from './components/listsAndDetails';

export const ComponentsDictionaryEnUS = {
  'form_item.choose': 'Choose',
  'form_item.clear': 'Clear',
  'form_item.edit': 'Edit',
  'form_item.scan': 'Scan',
  'form_item.required': 'Required',
  'form_item.photo': 'Photo {{number}}',

  'document_list.select': 'Select',
  'document_list.end_selection': 'End Selection',
  'document_list.help': 'Help',

  'text_input.clear': 'Clear',
  'text_input.search': 'Search',

  'navigation_bar.back': 'Back',
  'navigation_bar.close': 'Close',

  loading: 'Loading',

  'page_control.page': 'Page {{page}} of {{count}}',

  'screen_loading_view.retry': 'Retry',

  ...roleSummaryTextsEnUS,
  ...homeBoardTextsEnUS,
  ...listCardTextsEnUS,
  ...scanResultTextsEnUS,
  ...outputRegistrationModeTextsEnUS,
  ...deliveryRouteTextsEnUS,
  ...productionCardTextsEnUS,
  ...orderAndCustomerCardTextsEnUS,
  ...deliveryAndInstallationCardTextsEnUS,
  ...stockAndPurchaseCardTextsEnUS,
  ...financeCardTextsEnUS,
  ...formItemTextsEnUS,
  ...loginTextsEnUS,
  ...formRowTextsEnUS,
  ...controlTextsEnUS,
  ...homeTextsEnUS,
  ...documentFlowTextsEnUS,
  ...listAndDetailTextsEnUS,
} as const;
