import type {DocumentList} from '@/documents/lists/DocumentList';
import {registerModuleOpeners, type ModuleOpener} from '@/modules/registerModules';
import {CaiGouWaiXieFuKuanList} from './CaiGouWaiXieFuKuanList';
import {XianJinYinHangList} from './cashAndBank';
import {
  KeHuYingYeHuiZongBiaoList,
  XiangMuYingYeHuiZongList,
  XiangMuYingYeRiBaoBiaoList,
} from './customerAndProjectSales';
import {KeHuHuiKuanHuiZongList, XiaoShouHuiKuanList} from './customerPayments';
import {DanJuZuoFeiLiShiList} from './DanJuZuoFeiLiShiList';
import {YingFuZhangKuanList} from './payables';
import {YuanGongShengChanChanZhiTJBList} from './YuanGongShengChanChanZhiTJBList';

const opens =
  (createList: () => DocumentList): ModuleOpener =>
  (navigation) =>
    navigation.navigate('DocumentList', {documentList: createList()});

/** What the reports bring to the modules. */
export function registerReports() {
  registerModuleOpeners({
    SCRYCZTJB: opens(() => new YuanGongShengChanChanZhiTJBList()),
    DJZFLS: opens(() => new DanJuZuoFeiLiShiList()),
    CGFK: opens(() => new CaiGouWaiXieFuKuanList('PURCHASE')),
    WXFK: opens(() => new CaiGouWaiXieFuKuanList('COOPER')),
    KHHKHZB: opens(() => new KeHuHuiKuanHuiZongList()),
    XSHKBB: opens(() => new XiaoShouHuiKuanList()),
    KHYYHZB: opens(() => new KeHuYingYeHuiZongBiaoList()),
    XMYYRBB: opens(() => new XiangMuYingYeRiBaoBiaoList()),
    XMYYHZB: opens(() => new XiangMuYingYeHuiZongList()),
    XJYH: opens(() => new XianJinYinHangList()),
    YFZK: (navigation) => {
      const documentList = new YingFuZhangKuanList();
      navigation.navigate('DocumentList', {documentList, initialParams: {originType: 'HOME'}});
    },
    CGHZB: (navigation) => navigation.navigate('CaiGouHuiZong'),
  });
}
