import type {ComponentsDictionaryEnUS} from '../en-US/components';
import type {Translation} from '../TextKey';
import {roleSummaryTextsZhCN} from './components/roleSummaries';
import {homeBoardTextsZhCN} from './components/homeBoards';
import {listCardTextsZhCN} from './components/listCards';
import {scanResultTextsZhCN} from './components/scanResults';
import {outputRegistrationModeTextsZhCN} from './components/outputRegistrationModes';
import {deliveryRouteTextsZhCN} from './components/deliveryRoutes';
import {productionCardTextsZhCN} from './components/productionCards';
import {orderAndCustomerCardTextsZhCN} from './components/orderAndCustomerCards';
import {deliveryAndInstallationCardTextsZhCN} from './components/deliveryAndInstallationCards';
import {stockAndPurchaseCardTextsZhCN} from './components/stockAndPurchaseCards';
import {financeCardTextsZhCN} from './components/financeCards';
import {formItemTextsZhCN} from './components/formItems';
import {loginTextsZhCN} from './components/login';
import {formRowTextsZhCN} from './components/formRows';
import {controlTextsZhCN} from './components/controls';
import {homeTextsZhCN} from './components/home';
import {documentFlowTextsZhCN} from './components/documentFlows';
import {listAndDetailTextsZhCN} from './components/listsAndDetails';

export const ComponentsDictionaryZhCN: Translation<typeof ComponentsDictionaryEnUS> = {
  'form_item.choose': '选择',
  'form_item.clear': '清除',
  'form_item.edit': '编辑',
  'form_item.scan': '扫描',
  'form_item.required': '必填',
  'form_item.photo': '照片{{number}}',

  'document_list.select': '选择',
  'document_list.end_selection': '结束选择',
  'document_list.help': '帮助',

  'text_input.clear': '清除',
  'text_input.search': '搜索',

  'navigation_bar.back': '返回',
  'navigation_bar.close': '关闭',

  loading: '加载中',

  'page_control.page': '第{{page}}页，共{{count}}页',

  'screen_loading_view.retry': '重试',

  ...roleSummaryTextsZhCN,
  ...homeBoardTextsZhCN,
  ...listCardTextsZhCN,
  ...scanResultTextsZhCN,
  ...outputRegistrationModeTextsZhCN,
  ...deliveryRouteTextsZhCN,
  ...productionCardTextsZhCN,
  ...orderAndCustomerCardTextsZhCN,
  ...deliveryAndInstallationCardTextsZhCN,
  ...stockAndPurchaseCardTextsZhCN,
  ...financeCardTextsZhCN,
  ...formItemTextsZhCN,
  ...loginTextsZhCN,
  ...formRowTextsZhCN,
  ...controlTextsZhCN,
  ...homeTextsZhCN,
  ...documentFlowTextsZhCN,
  ...listAndDetailTextsZhCN,
};
