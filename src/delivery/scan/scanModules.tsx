import {lookUpFirst} from '@/documents/scan/lookUpFirst';
import {ScanQRCodeModule} from '@/modules/ScanQRCodeModule';
import {scanOrders} from '@/orders/scan/QrCodeToBusinessBillView';
import {SongHuoQianShouView} from '../handover/SongHuoQianShouView';
import {SongHuoListViewSMQS} from './SongHuoListViewSMQS';
import {SongHuoView} from './SongHuoView';

/** What drivers do with one code after the other. */

/** Records that a sales order goes out (扫码送货). */
export class SaoMaSongHuoModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaSongHuoView;
  }
}

const SaoMaSongHuoView = scanOrders('COMP', (order, {onRequestContineScan, scannedAt}) => (
  <SongHuoView businessBill={order} scannedAt={scannedAt} onPressContineScan={onRequestContineScan} />
));

/** Has a delivery signed for (扫码签收). */
export class SaoMaQianShouModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaQianShouView;
  }
}

const SaoMaQianShouView = lookUpFirst(SongHuoListViewSMQS, (delivery, {onRequestContineScan}) => (
  <SongHuoQianShouView billData={delivery} isFromScanQrCode onPressContineScan={onRequestContineScan} />
));
