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

/** The view of a scan module whose codes stand for documents: one after the other is found, then worked on. */
export const lookUpFirst = <Row extends object>(
  LookUp: ComponentType<LookUpProps<Row>>,
  renderWork: (document: Row, scan: QrCodeHandlerContext) => ReactNode,
) =>
  function ScannedDocumentWork(scan: QrCodeHandlerContext) {
    const {qrCodeContent, onRequestContineScan} = scan;
    const {colors} = useAppTheme();
    const [document, setDocument] = useState<Row>();
    return (
      <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
        {document ? (
          renderWork(document, scan)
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
