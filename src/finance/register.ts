import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {FeiYongDetail} from './feiYong/FeiYongDetail';
import {FeiYongGuanLiModule, FeiYongGuanLiModuleWDFYD} from './feiYong/FeiYongGuanLiModule';
import {FuKuanDetail} from './fuKuan/FuKuanDetail';
import {FuKuanGuanLiModule} from './fuKuan/FuKuanGuanLiModule';
import {KaiPiaoDetail} from './kaiPiao/KaiPiaoDetail';
import {KaiPiaoGuanLiModule} from './kaiPiao/KaiPiaoGuanLiModule';
import {QiTaShouRuDetail} from './qiTaShouRu/QiTaShouRuDetail';
import {QiTaShouRuGuanLiModule} from './qiTaShouRu/QiTaShouRuGuanLiModule';
import {SaoMaShouKuanModule} from './scan/SaoMaShouKuanModule';
import {ShouKuanDetail} from './shouKuan/ShouKuanDetail';
import {ShouKuanGuanLiModule} from './shouKuan/ShouKuanGuanLiModule';
import {TiaoZhangDetail} from './tiaoZhang/TiaoZhangDetail';
import {TiaoZhangGuanLiModule} from './tiaoZhang/TiaoZhangGuanLiModule';
import {ZhuanZhangQuKuanDetail} from './zhuanZhang/ZhuanZhangQuKuanDetail';
import {ZhuanZhangQuKuanGuanLiModule} from './zhuanZhang/ZhuanZhangQuKuanGuanLiModule';
import {ZiJinJieChuGuanLiModule, ZiJinJieRuGuanLiModule} from './ziJin/loanModules';
import {ZiJinJieChuJieRuDetail} from './ziJin/ZiJinJieChuJieRuDetail';

/** What the finance documents bring to the modules and to whoever shows them. */
export function registerFinance() {
  registerModules({
    SKGL: () => ShouKuanGuanLiModule,
    FKGL: () => FuKuanGuanLiModule,
    FYGL: () => FeiYongGuanLiModule,
    WDFYD: () => FeiYongGuanLiModuleWDFYD,
    SMSK: () => SaoMaShouKuanModule,
    KPGL: () => KaiPiaoGuanLiModule,
    TZGL: () => TiaoZhangGuanLiModule,
    QTSLGL: () => QiTaShouRuGuanLiModule,
    ZZQKGL: () => ZhuanZhangQuKuanGuanLiModule,
    ZJJCGL: () => ZiJinJieChuGuanLiModule,
    ZJJRGL: () => ZiJinJieRuGuanLiModule,
  });
  registerModuleOpeners({
    XZSKD: (navigation) => navigation.navigate('CreateShouKuanDan'),
    XZFKD: (navigation) => navigation.navigate('CreateFuKuanDan'),
    XZKPD: (navigation) => navigation.navigate('CreateKaiPiaoDan'),
    XZTZD: (navigation) => navigation.navigate('CreateTiaoZhangDan'),
    XZQTSKD: (navigation) => navigation.navigate('CreateQiTaShouRuDan'),
    XZFYD: (navigation) => navigation.navigate('CreateFeiYongDan'),
    XZZJJCD: (navigation) => navigation.navigate('CreateZiJinJieChuJieRuDan', {billType: 'OUT'}),
    XZZJJRD: (navigation) => navigation.navigate('CreateZiJinJieChuJieRuDan', {billType: 'IN'}),
    XZZZQKD: (navigation) => navigation.navigate('CreateZhuanZhangQuKuanDan'),
  });
  registerDocumentDetails({
    RECEIVE_BILL: () => ShouKuanDetail,
    PAY_BILL: () => FuKuanDetail,
    FEE_BILL: () => FeiYongDetail,
    INVO_BILL: () => KaiPiaoDetail,
    ADJUST_BILL: () => TiaoZhangDetail,
    INCOME_BILL: () => QiTaShouRuDetail,
    TRANSFER_BILL: () => ZhuanZhangQuKuanDetail,
    LOAN_OUT: () => ZiJinJieChuJieRuDetail,
    LOAN_IN: () => ZiJinJieChuJieRuDetail,
    LOAN_BILL: () => ZiJinJieChuJieRuDetail,
  });
}
