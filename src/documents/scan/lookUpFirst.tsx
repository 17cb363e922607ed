import {useState, type ComponentType, type ReactNode} from 'react';
import type {QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';

/** What finds the document of a code receives. */
export type LookUpProps<Row> = {
  qrCodeContent: string;
  onLoaded: (document: Row) => void;
  /** There is none: the scanner goes on. */
  onPressContineScan: () => void;
};

/** The view of a scan module whose codes stand for documents: one after the other is found, then worked on. */
export const lookUpFirst = <Row extends object>(
  LookUp: ComponentType<LookUpProps<Row>>,
  renderWork: (document: Row, scan: QrCodeHandlerContext) => ReactNode,
) =>
  function ScannedDocumentWork(scan: QrCodeHandlerContext) {
    const [document, setDocument] = useState<Row>();
    if (document) return renderWork(document, scan);
    const {qrCodeContent, onRequestContineScan} = scan;
    return (
      <LookUp
        qrCodeContent={qrCodeContent}
        onLoaded={setDocument}
        onPressContineScan={onRequestContineScan}
      />
    );
  };
