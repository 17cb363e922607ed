import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {YeWuDanGaiDanLiShiModule} from './changes/YeWuDanGaiDanLiShiModule';
import {
  YeWuGuanLiModuleCQWSH,
  YeWuGuanLiModuleJTCH,
  YeWuGuanLiModuleMTCH,
  YeWuGuanLiModuleWGWSH,
} from './interest/interestModules';
import {YeWuDetail} from './yeWu/YeWuDetail';
import {YeWuGuanLiModule} from './yeWu/YeWuGuanLiModule';
import {YeWuList} from './yeWu/YeWuList';
import {YeWuGuanLiModuleWDYWD, YeWuListWDYWD} from './yeWu/YeWuListWDYWD';

/** What sales orders bring to the modules and to whoever shows them. */
export function registerOrders() {
  registerModules({
    YWGL: () => YeWuGuanLiModule,
    WDYWD: () => YeWuGuanLiModuleWDYWD,
    YWDGDLS: () => YeWuDanGaiDanLiShiModule,
    CQWSH: () => YeWuGuanLiModuleCQWSH,
    WGWSH: () => YeWuGuanLiModuleWGWSH,
    JTCH: () => YeWuGuanLiModuleJTCH,
    MTCH: () => YeWuGuanLiModuleMTCH,
  });
  registerModuleOpeners({
    XZYWD: (navigation) => navigation.navigate('CreateYeWuDan'),
    JGSC: (navigation) => navigation.navigate('PriceHandbook'),
  });
  registerDocumentDetails({BUSINESS_BILL: () => YeWuDetail});
  registerSearchLists({
    business_bill: (role) => (seesAllOrders(role) ? new YeWuList() : new YeWuListWDYWD()),
  });
}

/** The boss (老板) and the head of sales (销售负责人). */
const seesAllOrders = (roleCode?: string) => roleCode === 'LB' || roleCode === 'XSFZR';
