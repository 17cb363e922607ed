import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {findsAll, registerSearchLists} from '@/documents/lists/searchLists';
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
  // The others find their own orders.
  registerSearchLists({business_bill: (role) => (findsAll(role) ? new YeWuList() : new YeWuListWDYWD())});
}
