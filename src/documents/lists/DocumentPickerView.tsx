import {useState} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DocumentListView, type DocumentListViewProps} from './DocumentListView';

type DocumentPickerViewProps<Row extends object> = Pick<
  DocumentListViewProps<Row>,
  | 'documentList'
  | 'selectedDocuments'
  | 'selectable'
  | 'onDocumentPressed'
  | 'onChangeSelectedDocuments'
  | 'onChangeDocuments'
>;

/** A list to choose documents from. It begins with the list's own parameters. */
export function DocumentPickerView<Row extends object>(props: DocumentPickerViewProps<Row>) {
  const {documentList} = props;
  const [held, setHeld] = useState({documentList, params: {...documentList.getListDefaultParams()}});
  if (held.documentList !== documentList) {
    setHeld({documentList, params: {...documentList.getListDefaultParams()}});
  }
  return (
    <DocumentListView
      {...props}
      documentPressable
      params={held.params}
      onChangeParams={(params: Params) => setHeld({documentList, params})}
    />
  );
}
