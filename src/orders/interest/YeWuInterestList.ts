import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {billTiles} from '@/documents/display/summaryItems';
import {DocumentList} from '@/documents/lists/DocumentList';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {YeWuDetail} from '../yeWu/YeWuDetail';
import {UnexamineYeWuDanOperation} from '../yeWu/yeWuRequestOperations';
import {
  ExamineYeWuDanOperation,
  YeWuCheckProgressOperation,
  YeWuFeiYongOperation,
  YeWuPaymentQRCodeOperation,
  YeWuShouKuanOperation,
  YeWuSongHuoOperation,
  YeWuTiaoZhangOperation,
} from '../yeWu/yeWuScreenOperations';

/** Sales orders that a counter of the home screen has counted. */
export abstract class YeWuInterestList extends DocumentList<BusinessOrder> {
  override documentDetail = new YeWuDetail();
  override endPoint: string = ServerEndpoints.yeWuDanList;
  override summaryEndPoint = ServerEndpoints.yeWuDanListSummary;
  override summaryTiles = billTiles(OperationService.showBusinessBillCost);
  override defaultParams: Params = {examined: 'Y'};

  /** All of these orders are summed up at one path, which has to be told which ones are meant. */
  protected abstract readonly eventType: string;

  override getListSummaryRequestParams() {
    return {endPoint: this.summaryEndPoint, params: {...this.fixedParams, eventType: this.eventType}};
  }
}

/** For those who look after the whole order. */
export const orderOperations = (): DocumentOperation<BusinessOrder>[] => [
  new ExamineYeWuDanOperation(),
  new UnexamineYeWuDanOperation(),
  new CancelDocumentOperation('YWGL'),
  new YeWuSongHuoOperation(),
  new YeWuFeiYongOperation(),
  new YeWuShouKuanOperation(),
  new YeWuPaymentQRCodeOperation(),
  new YeWuTiaoZhangOperation(),
  new YeWuCheckProgressOperation(),
];

/** For those who deliver it. */
export const deliveryOperations = (progress: string): DocumentOperation<BusinessOrder>[] => [
  new YeWuSongHuoOperation(),
  new YeWuCheckProgressOperation(false, progress),
];
