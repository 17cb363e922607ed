import {useState, type ComponentType, type ReactNode} from 'react';
import {View} from 'react-native';
import type {QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What finds the document of a code receives. */
export type LookUpProps<Row> = {
  qrCodeContent: string;
  onLoaded: (document: Row) => void;
  /** There is none: the scanner goes on. */
  onPressContineScan: () => void;
};

/** What the work on a found document receives. `scannedAt` is the time of `performance.now` when its code was read. */
export type ScannedWork = QrCodeHandlerContext & {scannedAt: number};

/** The view of a scan module whose codes stand for documents: one after the other is found, then worked on. */
export const lookUpFirst = <Row extends object>(
  LookUp: ComponentType<LookUpProps<Row>>,
  renderWork: (document: Row, scan: ScannedWork) => ReactNode,
) =>
  function ScannedDocumentWork(scan: QrCodeHandlerContext) {
    const {qrCodeContent, onRequestContineScan} = scan;
    const {colors} = useAppTheme();
    const [document, setDocument] = useState<Row>();
    const [scannedAt] = useState(() => performance.now());
    return (
      <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
        {document ? (
          renderWork(document, {...scan, scannedAt})
        ) : (
          <LookUp
            qrCodeContent={qrCodeContent}
            onLoaded={setDocument}
            onPressContineScan={onRequestContineScan}
          />
        )}
      </View>
    );
  };
