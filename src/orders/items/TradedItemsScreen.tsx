import {useState} from 'react';
import {toggleItem} from '@/core/util/toggleItem';
import {isSameDocument, type DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentPickerView} from '@/documents/lists/DocumentPickerView';
import {TLBottomToolBarSubmit} from '@/ui/bars/TLBottomToolBar';
import {TLScreen} from '@/ui/TLScreen';

type TradedItemsScreenProps<Traded extends object> = {
  title: string;
  getList: () => DocumentList<Traded>;
  /** Receives the items in the order in which they were chosen. */
  onPicked: (items: DocumentRecord<Traded>[]) => void;
};

/** Takes over any number of items from earlier documents. */
export function TradedItemsScreen<Traded extends object>({
  title,
  getList,
  onPicked,
}: TradedItemsScreenProps<Traded>) {
  const [documentList] = useState(getList);
  const [selected, setSelected] = useState<DocumentRecord<Traded>[]>([]);
  return (
    <TLScreen title={title}>
      <DocumentPickerView
        documentList={documentList}
        selectable
        selectedDocuments={selected}
        onDocumentPressed={(item) => setSelected((items) => toggleItem(items, item, isSameDocument))}
        onChangeSelectedDocuments={(items = []) => setSelected(items)}
      />
      <TLBottomToolBarSubmit disabled={!selected.length} onPressSubmit={() => onPicked(selected)} />
    </TLScreen>
  );
}
