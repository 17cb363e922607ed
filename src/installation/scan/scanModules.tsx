import {lookUpFirst} from '@/documents/scan/lookUpFirst';
import {ScanQRCodeModule} from '@/modules/ScanQRCodeModule';
import {AnZhuangWanGongView} from '../completion/AnZhuangWanGongView';
import {AnZhuangPaiZhaoView} from './AnZhuangPaiZhaoView';
import {QrCodeToSetupBillView} from './QrCodeToSetupBillView';

/** What installers do with one scanned installation order after the other. */

/** No list behind the scanner shows the order. */
const documentKey = '';

/** Completes it (安装扫码完工). */
export class AnZhuangSaoMaWanGongModule extends ScanQRCodeModule {
  protected override getView() {
    return AnZhuangSaoMaWanGongView;
  }
}

const AnZhuangSaoMaWanGongView = lookUpFirst(QrCodeToSetupBillView, (order, {onRequestContineScan: goOn}) => (
  <AnZhuangWanGongView data={{...order, documentKey}} isFromScanQrCode onSuccess={goOn} onFail={goOn} />
));

/** Stores photos of it (安装扫码拍照). */
export class AnZhuangSaoMaPaiZhaoModule extends ScanQRCodeModule {
  protected override getView() {
    return AnZhuangSaoMaPaiZhaoView;
  }
}

const AnZhuangSaoMaPaiZhaoView = lookUpFirst(QrCodeToSetupBillView, (order, {onRequestContineScan: goOn}) => (
  <AnZhuangPaiZhaoView data={{...order, documentKey}} onSuccess={goOn} onFail={goOn} />
));
