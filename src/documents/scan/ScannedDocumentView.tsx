import {useEffect, useEffectEvent} from 'react';
import {isServersRefusal} from '@/core/net/TLHTTPService';
import {useTranslation} from '@/i18n/useTranslation';
import {ScanWaitingView} from '@/forms/scan/ScanWaitingView';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';

type ScannedDocumentViewProps<Row> = {
  /** The query for what the code names. */
  found: {data: Row | undefined; error: Error | null};
  /** Says that the code isn't known here. The reason follows, and what to do then. */
  unknownTitle?: string;
  onLoaded: (document: Row) => void;
  onPressContineScan: () => void;
};

/** Stands in the place of the camera until the scanned document is there. Without one it says why, and the scanner goes on. */
export function ScannedDocumentView<Row>({
  found: {data, error},
  unknownTitle,
  onLoaded,
  onPressContineScan,
}: ScannedDocumentViewProps<Row>) {
  const {t} = useTranslation('components');
  const overlay = useLoadingModal();
  const handOver = useEffectEvent(onLoaded);
  const refuse = useEffectEvent((reason: Error) => {
    const isCodeToBlame = unknownTitle && isServersRefusal(reason); // not where the line is down
    const {message} = reason;
    overlay.showFail(
      unknownTitle,
      isCodeToBlame ? `${message}\n${t('qr_code.advice')}` : message,
      onPressContineScan,
    );
  });
  useEffect(() => {
    if (data) handOver(data);
    else if (error) refuse(error);
  }, [data, error]);
  return (
    <>
      <ScanWaitingView />
      <TLLoadingModal controller={overlay} />
    </>
  );
}
