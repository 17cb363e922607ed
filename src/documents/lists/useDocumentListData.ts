import type {InfiniteData, QueryClient, QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {untilAborted} from '@/core/query/untilAborted';
import {usePages} from '@/core/query/usePages';
import {isSameDocument, type DocumentRecord, type OperationType} from '../DocumentRecord';
import type {DocumentList, DocumentListPage} from './DocumentList';

/** The documents of a list under its present parameters, page by page. */
export function useDocumentListData<Row extends object>(
  queryKey: QueryKey,
  documentList: DocumentList<Row>,
  params: Params,
) {
  const pages = usePages<DocumentListPage<Row>>({
    queryKey,
    load: (_pageNum, allPages, signal) => {
      const lastPage = allPages.at(-1);
      return untilAborted(documentList.getListData(params, lastPage && {lastPage, allPages}), signal());
    },
  });
  return {...pages, endsWithoutRows: endsWithoutRows(pages.pages)};
}

/**
 * Whether the last page has nothing to show: its rows have left the list since, or came a second time, pushed down by
 * new ones. Nobody can scroll to the next page then: the list asks for it, unless the server only repeats itself.
 */
function endsWithoutRows(pages: DocumentListPage[] = []) {
  const count = pages.reduce((sum, {data}) => sum + data.length, 0);
  const repeated = pages.reduce((sum, {skipped = 0}) => sum + skipped, 0);
  return pages.at(-1)?.data.length === 0 && (count === 0 || repeated <= count);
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

function changePages(loaded: Pages, updated: DocumentRecord, type: OperationType): Pages {
  return {
    ...loaded,
    pages: loaded.pages.map((page) => ({...page, data: changeDocuments(page.data, updated, type)})),
  };
}

/**
 * The documents with the change, or without the changed one. What is known of it is laid over the row, for a row has
 * fields that the whole document lacks: a field that goes away has to come as `undefined`.
 */
export function changeDocuments<Row extends object>(
  documents: DocumentRecord<Row>[],
  updated: DocumentRecord,
  type: OperationType,
) {
  const isSame = (document: DocumentRecord) => isSameDocument(document, updated);
  if (type === 'none' || !documents.some(isSame)) return documents;
  if (type === 'delete') return documents.filter((document) => !isSame(document));
  return documents.map((document) => (isSame(document) ? {...document, ...updated} : document));
}
