import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners} from '@/modules/registerModules';
import {FeiYongDetail} from './feiYong/FeiYongDetail';
import {FuKuanDetail} from './fuKuan/FuKuanDetail';

/** What the finance documents bring to the modules and to whoever shows them. */
export function registerFinance() {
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
  registerDocumentDetails({PAY_BILL: () => FuKuanDetail, FEE_BILL: () => FeiYongDetail});
}
