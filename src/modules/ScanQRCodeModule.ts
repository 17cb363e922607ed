import {moduleName} from '@/modules/moduleGroups';
import {QrCodeHandler, type QrCodeHandlerView} from '@/forms/scan/QrCodeHandler';
import {Module} from './Module';

/** A module that opens the scanner and works on one code after the other: starts work, delivers, signs. */
export abstract class ScanQRCodeModule extends Module {
  /** What a code is worked on with. Nobody waits for its result: when it is done, it lets the scanner go on. */
  protected abstract getView(): QrCodeHandlerView;

  getQrCodeHandler(): QrCodeHandler {
    return new ModuleQrCodeHandler(moduleName(this.code), this.getView());
  }
}

class ModuleQrCodeHandler extends QrCodeHandler {
  constructor(
    readonly name: string,
    private readonly view: QrCodeHandlerView,
  ) {
    super();
  }

  override getView() {
    return this.view;
  }
}
