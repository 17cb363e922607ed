import type {InfiniteData, QueryClient, QueryKey} from '@tanstack/react-query';
import type {Params} from '@/core/net/SimpleHTTPService';
import {usePages} from '@/core/query/usePages';
import {isSameDocument, type DocumentRecord, type OperationType} from '../DocumentRecord';
import type {DocumentList, DocumentListPage} from './DocumentList';

/** The documents of a list under its present parameters, page by page. */
export function useDocumentListData<Row extends object>(
  queryKey: QueryKey,
  documentList: DocumentList<Row>,
  params: Params,
) {
  return usePages<DocumentListPage<Row>>({
    queryKey,
    load: (_pageNum, allPages, signal) => {
      const lastPage = allPages.at(-1);
      const {promise, canceler} = documentList.getListData(params, lastPage && {lastPage, allPages});
      signal().addEventListener('abort', canceler);
      return promise;
    },
  });
}

type Pages = InfiniteData<DocumentListPage>;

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

/** The documents with the changed one in its place, or without it. */
export function changeDocuments<Row extends object>(
  documents: DocumentRecord<Row>[],
  updated: DocumentRecord,
  type: OperationType,
) {
  const isSame = (document: DocumentRecord) => isSameDocument(document, updated);
  if (type === 'none' || !documents.some(isSame)) return documents;
  if (type === 'delete') return documents.filter((document) => !isSame(document));
  return documents.map((document) => (isSame(document) ? (updated as DocumentRecord<Row>) : document));
}
