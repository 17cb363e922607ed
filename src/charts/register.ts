import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModules} from '@/modules/registerModules';
import {YeWuList} from '@/orders/yeWu/YeWuList';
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
import {XiaoShouZhiBiaoChartModule} from './indicators/XiaoShouZhiBiaoChartModule';

/** What can stand on the home screen and is listed on the chart tab. */
export function registerCharts() {
  registerModules({
    XSZB: () => XiaoShouZhiBiaoChartModule,
    SCRWKB: () => ShengChanRenWuKanBanModule,
    SCRYZXKB: () => ShengChanRenYuanZhiXingKanBanModule,
    WDRWKB: () => WoDeRenWuKanBanModule,
    CLKKB: () => ChuRuKuKanBanModule,
    SHRWKB: () => SongHuoRenWuKanBanModule,
    AZRWKB: () => AnZhuangRenWuKanBanModule,
    WDAZRW: () => WoDeAnZhuangRenWuKanBanModule,
    AZRYZXKB: () => AnZhuangRenYuanZhiXingKanBanModule,
  });
  registerFigureDetails({
    YeWuList: (navigation, {initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new YeWuList(), initialParams}),
  });
}
