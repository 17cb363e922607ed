import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModules} from '@/modules/registerModules';
import {YeWuList} from '@/orders/yeWu/YeWuList';
import {XianJinShouZhiChartModule} from './amounts/XianJinShouZhiChartModule';
import {XiaoShouQuShiChartModule} from './amounts/XiaoShouQuShiChartModule';
import {YingShouYingFuChartModule} from './amounts/YingShouYingFuChartModule';
import {ChuRuKuKanBanModule} from './boards/ChuRuKuKanBanModule';
import {
  AnZhuangRenWuKanBanModule,
  AnZhuangRenYuanZhiXingKanBanModule,
  WoDeAnZhuangRenWuKanBanModule,
} from './boards/installationBoards';
import {
  ShengChanRenWuKanBanModule,
  ShengChanRenYuanZhiXingKanBanModule,
  WoDeRenWuKanBanModule,
} from './boards/productionBoards';
import {SongHuoRenWuKanBanModule} from './boards/SongHuoRenWuKanBanModule';
import {SongHuoRenWuModule} from './boards/SongHuoRenWuModule';
import {WoDeSongHuoRenWuKanBanModule} from './boards/WoDeSongHuoRenWuKanBanModule';
import {XiaoShouZhiBiaoChartModule} from './indicators/XiaoShouZhiBiaoChartModule';
import {
  KeHuDaiHuiKuangPaiHangChartModule,
  KeHuHuiKuangPaiHangChartModule,
  KeHuHuiKuanPaiHangList,
  KeHuXiaoShouPaiHangChartModule,
  KeHuXiaoShouPaiHangList,
} from './rankings/customerRankings';
import {YuanGongChanZhiPaiHangChartModule} from './rankings/outputRankings';
import {YuanGongJiFenPaiHangChartModule} from './rankings/pointsRanking';
import {
  XiangMuXiaoShouPaiHangChartModule,
  YeWuYuanDingDanYeJiPaiHangChartModule,
} from './rankings/salesRankings';
import {
  FeiYongZhiChuGouChengChartModule,
  KeHuLeiBieXiaoShouEZhanBiChartModule,
  XiangMuXiaoShouZhanBiChartModule,
  YingShouZhangLingGouChengChartModule,
} from './shares/shareCharts';

/** What can stand on the home screen and is listed on the chart tab. */
export function registerCharts() {
  registerModules({
    XSZB: () => XiaoShouZhiBiaoChartModule,
    SCRWKB: () => ShengChanRenWuKanBanModule,
    SCRYZXKB: () => ShengChanRenYuanZhiXingKanBanModule,
    WDRWKB: () => WoDeRenWuKanBanModule,
    CLKKB: () => ChuRuKuKanBanModule,
    SHRWKB: () => SongHuoRenWuKanBanModule,
    WDSHRW: () => WoDeSongHuoRenWuKanBanModule,
    SHRW: () => SongHuoRenWuModule,
    AZRWKB: () => AnZhuangRenWuKanBanModule,
    WDAZRW: () => WoDeAnZhuangRenWuKanBanModule,
    AZRYZXKB: () => AnZhuangRenYuanZhiXingKanBanModule,
    FYZCGC: () => FeiYongZhiChuGouChengChartModule,
    KHLBXSZB: () => KeHuLeiBieXiaoShouEZhanBiChartModule,
    XMYYZB: () => XiangMuXiaoShouZhanBiChartModule,
    YSZLFB: () => YingShouZhangLingGouChengChartModule,
    XSQS: () => XiaoShouQuShiChartModule,
    XJSZ: () => XianJinShouZhiChartModule,
    YSYFYE: () => YingShouYingFuChartModule,
    KHYSPH: () => KeHuDaiHuiKuangPaiHangChartModule,
    KHHKPH: () => KeHuHuiKuangPaiHangChartModule,
    KHXSPH: () => KeHuXiaoShouPaiHangChartModule,
    XMXSPH: () => XiangMuXiaoShouPaiHangChartModule,
    YWDYJPH: () => YeWuYuanDingDanYeJiPaiHangChartModule,
    YGCZPH: () => YuanGongChanZhiPaiHangChartModule,
    SCRYCZPH: () => YuanGongChanZhiPaiHangChartModule,
    SHRYCZPH: () => YuanGongChanZhiPaiHangChartModule,
    AZRYCZPH: () => YuanGongChanZhiPaiHangChartModule,
    YGJFPH: () => YuanGongJiFenPaiHangChartModule,
  });
  registerFigureDetails({
    YeWuList: (navigation, {initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new YeWuList(), initialParams}),
    KeHuXiaoShouPaiHang: (navigation, {title, initialParams}) =>
      navigation.push('DocumentList', {documentList: new KeHuXiaoShouPaiHangList(title), initialParams}),
    KeHuHuiKuanPaiHang: (navigation, {title, initialParams}) =>
      navigation.push('DocumentList', {documentList: new KeHuHuiKuanPaiHangList(title), initialParams}),
  });
}
