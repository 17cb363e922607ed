import {useCallback, useContext, useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {FlatList, Platform, View, type ViewToken} from 'react-native';
import {useNewDay} from '@/core/dates/useToday';
import {PageInFront} from '@/core/navigation/PageInFront';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {renewDays} from '@/core/state/renewDays';
import {tidyText} from '@/core/util/tidyText';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {PagesFooter} from '@/ui/lists/TLInfiniteListFooter';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {DefaultListSkeleton} from '@/ui/skeletons/DefaultListSkeleton';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import type {DocumentRecord} from '../DocumentRecord';
import {DEFAULT_DATE_FLAG_WORKBENCH} from '../filters/TimeIntervalQuickFilter';
import {useRunningOperation} from '../operations/useRunningOperation';
import {FilterScreenData} from '../toolbars/FilterScreenData';
import {TLDocumentListBottomToolbar} from '../toolbars/TLDocumentListBottomToolbar';
import {TLDocumentListHeader} from '../toolbars/TLDocumentListHeader';
import {TLDocumentListTopToolbar} from '../toolbars/TLDocumentListTopToolbar';
import type {DocumentList} from './DocumentList';
import {getViewProps} from './getViewProps';
import {OperationPopover, placeOver, type OpenPopover} from './OperationPopover';
import {useDocumentListData} from './useDocumentListData';
import {useDocumentListSummaryData} from './useDocumentListSummaryData';
import {useListNotifications} from './useListNotifications';
import {useMovedRows} from './useMovedRows';

export type DocumentListViewProps<Row extends object> = {
  documentList: DocumentList<Row>;
  /** What the list asks for. Another object brings the list to its top and clears the selection. */
  params: Params;
  /** Another number brings the list up to date while the user goes on with it. */
  updateCount?: number;
  /** Selection mode: the batch operations show. */
  selectable?: boolean;
  selectedDocuments?: DocumentRecord<Row>[];
  documentPressable?: boolean;
  onChangeParams: (params: Params) => void;
  onDocumentPressed?: (document: DocumentRecord<Row>) => void;
  onDocumentLongPressed?: (document: DocumentRecord<Row>) => void;
  onChangeSelectedDocuments?: (selection?: DocumentRecord<Row>[]) => void;
  /** Receives all documents loaded so far. */
  onChangeDocuments?: (documents: DocumentRecord<Row>[]) => void;
};

type Begun<Row extends object> = {params: Params; searchText?: string; popover?: OpenPopover<Row>};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const CARDS_ON_A_SCREEN = 5;

/** A browser draws and scrolls in one thread: it gets the cards one by one, and two screens of them ahead. */
const pace = Platform.select({web: {windowSize: 5, maxToRenderPerBatch: 1, updateCellsBatchingPeriod: 0}});

/** New rows above don't push away what the user reads, unless that is the top of the list. */
const keptPlace = {minIndexForVisible: 0, autoscrollToTopThreshold: 1};

/** Shows any list of documents. What it asks for and what is selected belong to the caller. */
export function DocumentListView<Row extends object>(props: DocumentListViewProps<Row>) {
  const {documentList, params, updateCount, selectable, selectedDocuments, documentPressable} = props;
  const {documentName, documentListItemStyle} = documentList;
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  const isBesideOthers = useContext(PageInFront) !== undefined;
  const [settings, setSettings] = useState(() => getViewProps(documentList, params));
  const {loadId, searchConfig, hasSummary, showsTotals, DocumentListItem, initialParams} = settings;
  const searchField = searchConfig?.fieldName ?? 'searchKey';
  const [isDefaultFilter, setIsDefaultFilter] = useState(true);
  useNewDay((before) => {
    const renew = (held: Params) => renewDays(held, before, DEFAULT_DATE_FLAG_WORKBENCH);
    setSettings(getViewProps(documentList, renew(initialParams))); // the drop-downs, too, name their days as of then
    props.onChangeParams(renew(params));
  });

  // New parameters bring their own search text, and close the open menu.
  const beginning: Begun<Row> = {params, searchText: textOf(params[searchField])};
  const [begun, setBegun] = useState(beginning);
  if (settings.documentList !== documentList) {
    // A list that goes on with the filter of the one before it also goes back to the same beginning.
    const isFilterKept = begun.params === params;
    setSettings(getViewProps(documentList, isFilterKept ? initialParams : params));
    setIsDefaultFilter(isFilterKept && isDefaultFilter);
  }
  if (begun.params !== params) setBegun(beginning);
  const {popover} = begun;
  const setPopover = (next?: OpenPopover<Row>) => setBegun((held) => ({...held, popover: next}));
  if (popover && selectable) setPopover(); // or it would come back after the selection

  const asked = updateCount ? {...params, _refreshCount: updateCount} : params;
  const queryKey = ['DocumentListData', loadId, params];
  const pages = useDocumentListData(queryKey, documentList, asked);
  const {rows, hasNextPage, isFetching, loadMore} = pages;
  const summaryKey = ['DocumentListSummaryData', loadId, params];
  const summary = useDocumentListSummaryData(summaryKey, documentList, asked, hasSummary);
  const update = useEffectEvent(async () => {
    if (await pages.update()) summary.refetch();
  });
  useEffect(() => {
    if (updateCount) void update();
  }, [updateCount]);

  const area = useRef<View>(null);
  const list = useRef<FlatList>(null);

  // Rows keep the handlers of their first drawing: these look up the latest state.
  const latest = useLatest(props);
  const latestPages = useLatest(pages);
  const [seeRows] = useState(
    () =>
      ({viewableItems}: {viewableItems: ViewToken<DocumentRecord<Row>>[]}) =>
        latestPages.current.see(viewableItems.map(({item}) => item)),
  );

  const clearSelection = useCallback(() => {
    if (latest.current.selectedDocuments?.length) latest.current.onChangeSelectedDocuments?.();
  }, [latest]);
  /** Whoever has examined ten documents and then ticks one to void it means that one. */
  const untick = (settled: DocumentRecord[]) => {
    const keys = new Set(settled.map(({documentKey}) => documentKey));
    const left = latest.current.selectedDocuments?.filter(({documentKey}) => !keys.has(documentKey));
    if (keys.size) latest.current.onChangeSelectedDocuments?.(left);
  };
  const {documentDetail} = documentList;
  const {run, view} = useRunningOperation<Row>({documentName, documentDetail}, untick);

  const shownParams = useRef(params);
  useEffect(() => {
    if (shownParams.current === params) return;
    shownParams.current = params;
    clearSelection();
    list.current?.scrollToOffset({offset: 0, animated: false});
  }, [params, clearSelection]);
  useEffect(() => latest.current.onChangeDocuments?.(rows), [latest, rows]);
  const hasFailed = Boolean(pages.error || pages.moreError);
  const isUsedUp = pages.endsWithoutRows && hasNextPage && !isFetching && !hasFailed;
  useEffect(() => {
    if (isUsedUp) loadMore();
  });

  useListNotifications({
    queryKey,
    onSuccess: setPopover,
    restsOnOthers: documentList.restsOnOthers(),
    onChange: summary.refetch,
  });

  const filterKey = ['DocumentListFilterData', loadId];
  useScreenCallbackData(filterKey, (result) => {
    if (!(result instanceof FilterScreenData)) return;
    const isReset = result.type === 'reset';
    setIsDefaultFilter(isReset);
    props.onChangeParams(isReset ? initialParams : {...params, ...result.payload});
  });
  const openFilter = () => {
    const initialForm = settings.filterConfig?.getForm(params);
    if (!initialForm) return;
    const title = t('document_list.filter_title', {documentName});
    navigation.navigate('Filter', {title, initialForm, queryKey: filterKey});
  };

  const refresh = () => {
    void pages.reload();
    summary.reload();
    setPopover();
    clearSelection();
  };
  const haveJustMoved = useMovedRows(rows, setPopover); // or it would lie over another document
  const showOperations = async (document: DocumentRecord<Row>, button: View | null) => {
    if (!button || !area.current || haveJustMoved()) return;
    const operations = settings.normalOperations.filter((operation) => operation.isValid(document));
    setPopover({document, operations, place: await placeOver(button, area.current)});
  };

  const selectedKeys = useMemo(
    () => new Set(selectedDocuments?.map(({documentKey}) => documentKey)),
    [selectedDocuments],
  );
  // Since they were ticked, some may have changed or left the list.
  const selected = useMemo(() => {
    const listed = new Map(rows.map((row) => [row.documentKey, row]));
    return (selectedDocuments ?? []).flatMap(({documentKey}) => listed.get(documentKey) ?? []);
  }, [rows, selectedDocuments]);
  const renderRow = (item: DocumentRecord<Row>) => (
    <DocumentListItem
      item={item}
      selectable={selectable}
      isSelected={selectedKeys.has(item.documentKey)}
      pressable={documentPressable}
      frequentOperations={settings.frequentOperations}
      hasNormalOperations={settings.normalOperations.length > 0}
      onPress={() => latest.current.onDocumentPressed?.(item)}
      onLongPress={() => latest.current.onDocumentLongPressed?.(item)}
      onPressOperation={(operation) => haveJustMoved() || run(operation, [item])}
      onPressShowOperationButton={(button) => void showOperations(item, button)}
    />
  );
  const isFirstLoad = pages.isLoading || isUsedUp || (rows.length === 0 && isFetching);
  return (
    <View style={{flex: 1}}>
      <TLDocumentListTopToolbar
        params={params}
        hasFilter={settings.filterConfig !== undefined}
        isDefaultFilter={isDefaultFilter}
        quickFilterConfig={settings.quickFilterConfig}
        onChangeParams={props.onChangeParams}
        onPressFilter={openFilter}
      />
      <TLErrorMessage error={pages.error ?? summary.error} onRetry={refresh} containerStyle={{}} />
      <View ref={area} style={{flex: 1}}>
        <FlatList
          ref={list}
          data={rows}
          keyExtractor={({documentKey}) => documentKey}
          renderItem={({item}) => renderRow(item)}
          extraData={[selectable, selectedKeys, documentPressable, settings]}
          initialNumToRender={CARDS_ON_A_SCREEN}
          {...pace}
          keyboardShouldPersistTaps="handled"
          onScroll={() => popover && setPopover()}
          onEndReached={loadMore}
          onViewableItemsChanged={seeRows}
          maintainVisibleContentPosition={updateCount || isBesideOthers ? keptPlace : undefined}
          ListHeaderComponent={
            <TLDocumentListHeader
              documentListItemStyle={documentListItemStyle}
              hasSearchBar={searchConfig !== undefined}
              searchBarPlaceholder={searchConfig?.getPlaceholder({params})}
              searchKey={begun.searchText}
              onChangeSearchKey={(searchText) => setBegun((held) => ({...held, searchText}))}
              // An empty text and none are one search: clearing the box and leaving it asks once.
              onEndEditingSearchKey={(text) =>
                props.onChangeParams({...params, [searchField]: tidyText(text) || undefined})
              }
              onClearSearchKey={() => props.onChangeParams({...params, [searchField]: undefined})}
              message={documentList.messageCreater?.getListMessage({listRequestParams: params})}
              hasSummary={showsTotals}
              summaryData={
                hasSummary ? summary.data : documentList.getFirstPageSummary(pages.pages?.[0]?.extra)
              }
            />
          }
          ListEmptyComponent={isFirstLoad ? <DefaultListSkeleton /> : pages.error ? null : <TLNoData />}
          ListFooterComponent={<PagesFooter pages={pages} />}
          refreshControl={<TLRefreshControl refreshing={pages.isLoading} onRefresh={refresh} />}
        />
        {popover && (
          <OperationPopover
            key={popover.document.documentKey} // for another document it begins with the first operation
            popover={popover}
            onPressOperation={(operation) => run(operation, [popover.document])}
            onRequestClose={() => setPopover()}
          />
        )}
      </View>
      {selectable && settings.batchableOperations.length > 0 && (
        <TLDocumentListBottomToolbar
          selectedCount={selected.length}
          operations={settings.batchableOperations}
          documentName={documentName}
          onPressCheckAll={() => props.onChangeSelectedDocuments?.(rows)}
          onPressCancelCheckAll={() => props.onChangeSelectedDocuments?.()}
          onPressOperation={(operation) => run(operation, selected)}
        />
      )}
      {view}
    </View>
  );
}
