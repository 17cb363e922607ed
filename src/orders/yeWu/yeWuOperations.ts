import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {BusinessOrder} from './BusinessOrder';
import {EditYeWuDanOperation} from './EditYeWuDan';
import {
  UnexamineYeWuDanOperation,
  YeWuCloseOperation,
  YeWuJiaJiOperation,
  YeWuUncloseOperation,
  YeWuZanTingShengChanOperation,
} from './yeWuRequestOperations';
import {
  ExamineYeWuDanOperation,
  YeWuAnZhuangOperation,
  YeWuCheckProgressOperation,
  YeWuFeiYongOperation,
  YeWuPaymentQRCodeOperation,
  YeWuShouKuanOperation,
  YeWuSongHuoOperation,
  YeWuTiaoZhangOperation,
} from './yeWuScreenOperations';

/** What can be done to a sales order, in its list and in its detail. */
export const yeWuOperations = (): DocumentOperation<BusinessOrder>[] => [
  new YeWuSongHuoOperation(),
  new YeWuAnZhuangOperation(),
  new YeWuShouKuanOperation(),
  new YeWuPaymentQRCodeOperation(),
  new YeWuCloseOperation(),
  new YeWuUncloseOperation(),
  new YeWuFeiYongOperation(),
  new YeWuTiaoZhangOperation(),
  new YeWuCheckProgressOperation(),
  new YeWuZanTingShengChanOperation('Y'),
  new YeWuZanTingShengChanOperation('N'),
  new YeWuJiaJiOperation('Y'),
  new YeWuJiaJiOperation('N'),
  new CancelDocumentOperation('YWGL'),
  new ExamineYeWuDanOperation(),
  new UnexamineYeWuDanOperation(),
  new EditYeWuDanOperation(),
];
