import {useEffect} from 'react';
import {useScreenResult} from '@/core/query/useScreenResult';
import {QrCodeHandler, type QrCodeHandlerContext} from './QrCodeHandler';
import {ScanWaitingView} from './ScanWaitingView';

/** So long the user sees that the code was read. */
const DELAY = 300;

/** Hands the text of the first code back. */
export class TextInputQrCodeHandler extends QrCodeHandler {
  constructor(readonly name: string) {
    super();
  }

  override getView() {
    return TextInputQrCodeHandlerView;
  }
}

function TextInputQrCodeHandlerView({qrCodeContent, queryKey}: QrCodeHandlerContext) {
  const handBack = useScreenResult<string>(queryKey);
  useEffect(() => {
    const timer = setTimeout(() => handBack(qrCodeContent), DELAY);
    return () => clearTimeout(timer);
  }, [handBack, qrCodeContent]);
  return <ScanWaitingView />;
}
