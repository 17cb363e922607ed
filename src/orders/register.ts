import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {YeWuDetail} from './yeWu/YeWuDetail';
import {YeWuGuanLiModule} from './yeWu/YeWuGuanLiModule';
import {YeWuList} from './yeWu/YeWuList';

/** What sales orders bring to the modules and to whoever shows them. */
export function registerOrders() {
  registerModules({YWGL: () => YeWuGuanLiModule});
  registerModuleOpeners({
    XZYWD: (navigation) => navigation.navigate('CreateYeWuDan'),
    JGSC: (navigation) => navigation.navigate('PriceHandbook'),
  });
  registerDocumentDetails({BUSINESS_BILL: () => YeWuDetail});
  // The others find their own orders, whose list is still to come.
  registerSearchLists({business_bill: (role) => (seesAllOrders(role) ? new YeWuList() : undefined)});
}

/** The boss (老板) and the head of sales (销售负责人). */
const seesAllOrders = (roleCode?: string) => roleCode === 'LB' || roleCode === 'XSFZR';
