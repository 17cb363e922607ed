import {caiGouTuiHuo, lingLiao, panDian, stockMove} from './materialItems';
import {feiYong, fuKuan, kaiPiao, shouKuan, tiaoZhang} from './moneyItems';
import {waiXie, yaoZhiZuoDeYeWuDan, yeWu} from './orderItems';
import {anZhuang, chanZhi, renWu, renWuProcess, shouHuo, songHuo} from './workItems';

/** The lines of each kind of document as rows of its detail: `DocumentItemsDetailUtil.ruKu(bill.items, showCost)`. */
export const DocumentItemsDetailUtil = {
  yeWu,
  yaoZhiZuoDeYeWuDan,
  waiXie,

  renWu,
  renWuProcess,
  songHuo,
  anZhuang,
  shouHuo,
  chanZhi,

  ruKu: stockMove,
  chuKu: stockMove,
  diaoBo: stockMove,
  caiGouTuiHuo,
  panDian,
  lingLiao,

  feiYong,
  fuKuan,
  kaiPiao,
  shouKuan,
  tiaoZhang,
};
