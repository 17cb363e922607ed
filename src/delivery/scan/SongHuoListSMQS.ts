import {NotificationDeliveryBillForSign} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {DocumentListSinglePage} from '@/documents/lists/DocumentListSinglePage';
import {SongHuoQianShouOperation, SongHuoQianShouOperationUpdate} from '../handover/handoverOperations';
import {SongHuoListItem} from '../lists/SongHuoListItem';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';

/** The deliveries that a scanned code stands for. A single one is signed for without a choice. */
export class SongHuoListSMQS extends DocumentListSinglePage<SongHuoDanModel> {
  override documentName = t('business:document_titles.pending_delivery_note');
  override card = SongHuoListItem;
  override documentDetail = new SongHuoDetail();
  override operations = () => [
    new SongHuoQianShouOperation(true, true),
    new SongHuoQianShouOperationUpdate(true, true),
  ];

  constructor(private readonly qrCodeContent: string) {
    super('WHGL_SMQS');
  }

  override getListDefaultParams() {
    return {};
  }

  override getListRequestParams() {
    const params = {billCode: this.qrCodeContent};
    return {endPoint: ServerEndpoints.SongHuoDanListNoPage, params, method: 'get' as const};
  }

  override getListData() {
    const {canceler, promise} = super.getListData({});
    const tellSingle = promise.then((page) => {
      const [delivery, ...others] = page.data;
      if (delivery && !others.length) NotificationService.send(new NotificationDeliveryBillForSign(delivery));
      return page;
    });
    return {canceler, promise: tellSingle};
  }
}
