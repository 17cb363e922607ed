import type {ComponentType} from 'react';
import type {ModuleRecord} from '../src/core/state/LoginData';
import {documentRoutes} from '../src/documents/routes';
import {formRoutes} from '../src/forms/routes';
import type {QrCodeHandlerContext} from '../src/forms/scan/QrCodeHandler';
import type {ScanQRCodeModule} from '../src/modules/ScanQRCodeModule';
import {renderScreen} from './renderScreen';

/** Shows what a scan module does with a code. The result is called when the scanner would go on. */
export function scanCode(Module: new (record: ModuleRecord) => ScanQRCodeModule, qrCodeContent: string) {
  const handler = new Module({code: 'SM'} as ModuleRecord).getQrCodeHandler();
  const View = handler.getView() as ComponentType<QrCodeHandlerContext>;
  const goOn = jest.fn();
  const unused = {onChangeTitle: () => {}, onRequestClose: () => {}};
  renderScreen(<View qrCodeContent={qrCodeContent} params={{}} onRequestContineScan={goOn} {...unused} />, [
    ...documentRoutes,
    ...formRoutes,
  ]);
  return goOn;
}
