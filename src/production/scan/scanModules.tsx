import {ScanQRCodeModule} from '@/modules/ScanQRCodeModule';
import {scanOrders} from '@/orders/scan/QrCodeToBusinessBillView';
import {SaoMaChaXunJinDuResult} from './SaoMaChaXunJinDuResult';
import {SaoMaKaiGongResult} from './SaoMaKaiGongResult';

/** What the workshop does with one scanned order after the other. */

/** Starts the work on it (扫码开工). */
export class SaoMaKaiGongModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaKaiGongView;
  }
}

const SaoMaKaiGongView = scanOrders('START', (order, {onRequestContineScan}) => (
  <SaoMaKaiGongResult businessBill={order} operationType="start" onPressScan={onRequestContineScan} />
));

/** Completes it (扫码完工). */
export class SaoMaWanGongModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaWanGongView;
  }
}

const SaoMaWanGongView = scanOrders('COMP', (order, {onRequestContineScan}) => (
  <SaoMaKaiGongResult businessBill={order} operationType="complete" onPressScan={onRequestContineScan} />
));

/** Shows how far it is (扫码查进度). */
export class SaoMaChaXunJinDuModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaChaXunJinDuView;
  }
}

const SaoMaChaXunJinDuView = scanOrders('PROG', (order, {onRequestContineScan}) => (
  <SaoMaChaXunJinDuResult businessBill={order} onPressScan={onRequestContineScan} />
));
