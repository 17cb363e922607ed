import type {QueryKey} from '@tanstack/react-query';
import type {ReactNode} from 'react';

/** What the view of a handler receives, once a code is read. */
export type QrCodeHandlerContext<Params extends object = object> = {
  /** The whole text as it was read or typed. */
  qrCodeContent: string;
  /** Where the opener of the scanner waits for a result, if it wants one. */
  queryKey?: QueryKey;
  params: Params;
  /** Drops the code and lets the camera read the next one; the view goes. */
  onRequestContineScan: () => void;
  onChangeTitle: (title: string) => void;
  onRequestClose: () => void;
};

/** The component that takes the place of the camera for each code; it receives a `QrCodeHandlerContext`. */
export type QrCodeHandlerView = (context: never) => ReactNode;

/**
 * What happens to the codes that the scanner reads. Give the scanner a new one each time:
 * `navigation.navigate('ScanQRCode', {handler: new TextInputQrCodeHandler(title), queryKey})`.
 */
export abstract class QrCodeHandler {
  /** The scanner's title while it waits for a code. */
  abstract readonly name: string;

  constructor(readonly viewParams: object = {}) {}

  abstract getView(): QrCodeHandlerView;
}
