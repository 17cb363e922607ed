import type {homeSearchTextsEnUS} from '../../en-US/business/homeSearch';
import type {Translation} from '../../TextKey';

/** What one may search for: the hints of the home search, and those of two lists. */
export const homeSearchTextsZhCN: Translation<typeof homeSearchTextsEnUS> = {
  'home_search.business_code': '业务单号',
  'home_search.business_contact': '联系人',
  'home_search.customer_contact': '联系人',
  'home_search.customer_name': '客户名称',
  'home_search.delivery_code': '送货单号',
  'home_search.installation_address': '安装地址',
  'home_search.installation_code': '安装单号',

  'search.adjustment_bill_unit': '调账单号/往来单位',
  'search.customer_business_staffer': '客户/业务员',
};
