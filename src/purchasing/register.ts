import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {CaiGouGuanLiModule, TuiHuoGuanLiModule} from './caiGou/CaiGouGuanLiModule';
import {CaiGouMingXiModule} from './caiGou/CaiGouMingXiList';
import {CaiGouTuiHuoDetail} from './caiGou/CaiGouTuiHuoDetail';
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
    CGDGL: () => CaiGouGuanLiModule,
    THGL: () => TuiHuoGuanLiModule,
    CGMXB: () => CaiGouMingXiModule,
  });
  registerModuleOpeners({
    XZWXD: (navigation) => navigation.navigate('CreateWaiXieDan', {}),
    XZWXSHD: (navigation) => navigation.navigate('CreateWaiXieShouHuoDan', {}),
    XZCGD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BUY'}),
    XZTHD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BACK'}),
  });
  registerDocumentDetails({
    COOPER_BILL: () => WaiXieDetail,
    GATHER_BILL: () => WaiXieShouHuoDetail,
    PURCHASE_BILL: () => CaiGouTuiHuoDetail,
    PURCHASE_BUY: () => CaiGouTuiHuoDetail,
    PURCHASE_BACK: () => CaiGouTuiHuoDetail,
  });
}
