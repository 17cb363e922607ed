import {useMemo, useState} from 'react';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Params} from '@/core/net/SimpleHTTPService';
import {toggleItem} from '@/core/util/toggleItem';
import {isSameDocument, type DocumentRecord} from '../DocumentRecord';
import type {DocumentList} from './DocumentList';
import {DocumentListView} from './DocumentListView';

type DocumentListContainerProps<Row extends object> = {
  documentList: DocumentList<Row>;
  /** Laid over what the list asks for by itself. */
  initialParams?: Params;
  /** Selection mode. It belongs to the screen, whose bar has the button for it. */
  selectable?: boolean;
  onChangeSelectable?: (selectable: boolean) => void;
  /** Another number loads the list again. */
  refreshCount?: number;
  /** Another number brings the rows up to date: meanwhile they stay in sight, where the user is in them. */
  updateCount?: number;
};

/** Whether the user may do anything to several documents at once: without that there is nothing to select for. */
export const hasBatchOperations = <Row extends object>(documentList: DocumentList<Row>) =>
  documentList.getOperations().some(({allowBatch, isHavePermission}) => allowBatch && isHavePermission);

/** A list with its parameters and its selection: what a press and a long press on a document do. */
export function DocumentListContainer<Row extends object>({
  documentList,
  initialParams,
  selectable = false,
  onChangeSelectable,
  refreshCount,
  updateCount,
}: DocumentListContainerProps<Row>) {
  const navigation = useAppNavigation();
  // Without a screen that has the button for it the mode can't change: a wizard's list is always in it.
  const [canSelect] = useState(() => onChangeSelectable !== undefined && hasBatchOperations(documentList));
  const [params, setParams] = useState<Params>(() => ({
    ...documentList.getListDefaultParams(),
    ...initialParams,
  }));
  const listRequestParams = useMemo(
    () => (refreshCount ? {...params, _refreshCount: refreshCount} : params),
    [params, refreshCount],
  );
  const [selection, setSelection] = useState<DocumentRecord<Row>[]>();
  if (!selectable && selection) setSelection(undefined);

  const press = (target: DocumentRecord<Row>) => {
    const {clickHandler, documentDetail, documentName} = documentList;
    if (selectable) return setSelection((selected = []) => toggleItem(selected, target, isSameDocument));
    if (!navigation.isFocused()) return; // the second tap of two
    if (clickHandler) return clickHandler.handleClick({target, listRequestParams, navigation});
    if (!documentDetail) return;
    const operations = documentList.getOperations();
    navigation.navigate('DocumentDetail', {document: target, documentDetail, documentName, operations});
  };
  const longPress = (target: DocumentRecord<Row>) => {
    if (!selectable && !canSelect) return;
    setSelection(selectable ? undefined : [target]);
    onChangeSelectable?.(!selectable);
  };
  return (
    <DocumentListView
      documentList={documentList}
      params={listRequestParams}
      updateCount={updateCount}
      onChangeParams={setParams}
      selectable={selectable}
      selectedDocuments={selection}
      onChangeSelectedDocuments={setSelection}
      documentPressable={
        selectable || canSelect || Boolean(documentList.clickHandler ?? documentList.documentDetail)
      }
      onDocumentPressed={press}
      onDocumentLongPressed={longPress}
    />
  );
}
