import type {InfiniteData, QueryClient, QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import {usePages} from '@/core/query/usePages';
import {isSameDocument, type DocumentRecord, type OperationType} from '../DocumentRecord';
import type {DocumentList, DocumentListPage, LoadedPages} from './DocumentList';

/** The documents of a list under its present parameters, page by page. */
export function useDocumentListData<Row extends object>(
  queryKey: QueryKey,
  documentList: DocumentList<Row>,
  params: Params,
) {
  const pages = usePages<DocumentListPage<Row>>({
    queryKey,
    load: (_pageNum, allPages, signal) =>
      untilAborted(documentList.getListData(params, toLoaded(allPages)), signal()),
  });
  const renew = (place: number) =>
    pages.renew(place, (page, allPages) => {
      if (allPages.length < place) return page;
      const isNext = allPages.length === place + 1;
      const rows = isNext
        ? [...getPushedDown(pages.pages?.[place], allPages[place]), ...page.data]
        : page.data;
      const data = documentList.filterDuplicateListData(rows, toLoaded(allPages));
      // The page that was asked for again says where it ends: nothing behind it makes up for a wrong guess any more.
      const {repeated = 0} = page;
      const movedUp = rows.length - data.length;
      const kept = takePlaces(page, movedUp + repeated);
      return {...kept, data, repeated: 0, isOutdated: place === 0 || page.isOutdated};
    });
  return {
    ...pages,
    endsWithoutRows: endsWithoutRows(pages.pages),
    /** Asks for the first page alone. The others stay until the user comes to them. */
    update: () => renew(0),
    /** The user sees other rows than before. */
    see(rows: object[]) {
      if (pages.isFetching) return;
      const isInSight = (row: object) => rows.includes(row);
      const place = pages.pages?.findIndex(({isOutdated, data}) => isOutdated && data.some(isInSight));
      if (place && place > 0) void renew(place);
    },
  };
}

/** What stood at the end of a page and has had to make room for new documents. */
function getPushedDown<Row extends object>(before?: DocumentListPage<Row>, now?: DocumentListPage<Row>) {
  const rows = before?.data ?? [];
  const last = rows.findLastIndex((row) => now?.data.some((other) => isSameDocument(row, other)));
  return rows.slice(last + 1);
}

function toLoaded<Row extends object>(allPages: DocumentListPage<Row>[]): LoadedPages<Row> | undefined {
  const lastPage = allPages.at(-1);
  return lastPage && {lastPage, allPages};
}

/**
 * Whether the last page has nothing to show: its rows have left the list since, or came a second time, pushed down by
 * new ones. Nobody can scroll to the next page then: the list asks for it, unless the server only repeats itself.
 */
function endsWithoutRows(pages: DocumentListPage[] = []) {
  const count = pages.reduce((sum, {data}) => sum + data.length, 0);
  const places = pages.reduce((sum, page) => sum + page.places, 0);
  return pages.at(-1)?.data.length === 0 && (count === 0 || places <= 2 * count);
}

type Pages = InfiniteData<DocumentListPage>;

/** Whether the list under this key shows the document. */
export const isListed = (queryKey: QueryKey, client: QueryClient, document: DocumentRecord) =>
  client
    .getQueryData<Pages>(queryKey)
    ?.pages.some(({data}) => data.some((one) => isSameDocument(one, document))) ?? false;

/**
 * Puts a changed document in the place of the old one, or takes it out, wherever the list under this key has it. A
 * page that is on its way was asked before the change and brings the old rows back: it is changed when it lands.
 */
export function updateDocumentListData(
  queryKey: QueryKey,
  client: QueryClient,
  updated: DocumentRecord,
  type: OperationType,
) {
  if (type === 'none') return;
  const change = () => {
    client.setQueryData<Pages>(queryKey, (loaded) => loaded && changePages(loaded, updated, type));
  };
  change();
  const query = client.getQueryCache().find({queryKey});
  if (query?.state.fetchStatus === 'fetching') query.promise?.then(change, () => {});
}

/**
 * A delivery that was signed stays in sight among the unsigned ones, but the server leaves it out: the next page would
 * pass over one that still waits. So what was changed has no place any more. If it has one after all, the next page begins
 * with known rows.
 */
function changePages(loaded: Pages, updated: DocumentRecord, type: OperationType): Pages {
  const changePage = (page: DocumentListPage) => {
    const data = changeDocuments(page.data, updated, type);
    return data === page.data ? page : {...takePlaces(page, 1), data};
  };
  return {...loaded, pages: loaded.pages.map(changePage)};
}

function takePlaces<Row extends object>(page: DocumentListPage<Row>, count: number): DocumentListPage<Row> {
  return {...page, places: page.places - count};
}

/**
 * The documents with the change, or without the changed one. What is known of it is laid over the row, for a row has
 * fields that the whole document lacks: a field that goes away has to come as `undefined`.
 */
function changeDocuments<Row extends object>(
  documents: DocumentRecord<Row>[],
  updated: DocumentRecord,
  type: OperationType,
) {
  const isSame = (document: DocumentRecord) => isSameDocument(document, updated);
  if (!documents.some(isSame)) return documents;
  if (type === 'delete') return documents.filter((document) => !isSame(document));
  return documents.map((document) => (isSame(document) ? {...document, ...updated} : document));
}
