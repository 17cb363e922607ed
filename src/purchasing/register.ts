import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {WaiXieShouHuoDetail} from './shouHuo/WaiXieShouHuoDetail';
import {WaiXieShouHuoGuanLiModule} from './shouHuo/WaiXieShouHuoGuanLiModule';
import {WaiXieDetail} from './waiXie/WaiXieDetail';
import {WaiXieGuanLiModule} from './waiXie/WaiXieGuanLiModule';
import {YeWuGuanLiModuleYWXDYWD} from './waiXie/YeWuListYWXDYWD';

/** What outsourcing and purchases bring to the modules and to whoever shows them. */
export function registerPurchasing() {
  registerModules({
    WXGL: () => WaiXieGuanLiModule,
    WXSHGL: () => WaiXieShouHuoGuanLiModule,
    YWXDYWD: () => YeWuGuanLiModuleYWXDYWD,
  });
  registerModuleOpeners({
    XZWXD: (navigation) => navigation.navigate('CreateWaiXieDan', {}),
    XZWXSHD: (navigation) => navigation.navigate('CreateWaiXieShouHuoDan', {}),
    XZCGD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BUY'}),
    XZTHD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BACK'}),
  });
  registerDocumentDetails({COOPER_BILL: () => WaiXieDetail, GATHER_BILL: () => WaiXieShouHuoDetail});
}
