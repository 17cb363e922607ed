import {ScanQRCodeModule} from '@/modules/ScanQRCodeModule';
import {scanOrders} from '@/orders/scan/QrCodeToBusinessBillView';
import {TLDengJiChanLiang} from './TLDengJiChanLiang';

/** Registers the output of one scanned order after the other (扫码登记产量). */
export class SaoMaDenJiChanLiangModule extends ScanQRCodeModule {
  protected override getView() {
    return SaoMaDenJiChanLiangView;
  }
}

const SaoMaDenJiChanLiangView = scanOrders('OUTP', (order, {onRequestContineScan, onChangeTitle}) => (
  <TLDengJiChanLiang businessBill={order} onPressScan={onRequestContineScan} onStep={onChangeTitle} />
));
