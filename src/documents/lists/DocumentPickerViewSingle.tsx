import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {DocumentDetail} from '../details/DocumentDetail';
import {DocumentDetailLoaderView} from '../details/DocumentDetailLoaderView';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentList} from './DocumentList';
import {DocumentPickerView} from './DocumentPickerView';

type DocumentPickerViewSingleProps<Row extends object> = {
  documentList: DocumentList<Row>;
  selectable?: boolean;
  initialSelectedDocuments?: DocumentRecord<Row>[];
  /** Loads the whole document before it counts as picked. */
  documentDetail?: DocumentDetail<Row>;
  /** Before that. */
  onDocumentPressed?: () => void;
  onDocumentPicked: (document: DocumentRecord<Row>) => void;
};

/** A list to choose one document from. */
export function DocumentPickerViewSingle<Row extends object>({
  documentList,
  selectable,
  initialSelectedDocuments,
  documentDetail,
  onDocumentPressed,
  onDocumentPicked,
}: DocumentPickerViewSingleProps<Row>) {
  const [pressed, setPressed] = useState<DocumentRecord<Row>>();
  return (
    <View style={{flex: 1}}>
      <DocumentPickerView
        documentList={documentList}
        selectable={selectable}
        selectedDocuments={initialSelectedDocuments}
        onDocumentPressed={(document) => {
          onDocumentPressed?.();
          if (documentDetail) setPressed(document);
          else onDocumentPicked(document);
        }}
      />
      {documentDetail && pressed && (
        <View style={StyleSheet.absoluteFill}>
          <DocumentDetailLoaderView
            document={pressed}
            detail={documentDetail}
            onSuccess={(document) => {
              setPressed(undefined);
              onDocumentPicked(document);
            }}
          />
        </View>
      )}
    </View>
  );
}
