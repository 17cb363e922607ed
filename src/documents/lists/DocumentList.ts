import {createHTTPTask, type Flag} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import type {HTTPMethod, HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import type {SummaryItem} from '@/core/display/summaryItems';
import {t} from '@/i18n/translate';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {RowView} from '../RowView';
import type {DocumentListItemProps} from './DocumentListItemProps';
import type {DocumentOperation} from '../operations/DocumentOperation';
import type {
  DocumentListClickHandler,
  DocumentListFilterConfig,
  DocumentListMessageCreater,
  DocumentListQuickFilterConfig,
  DocumentListSearchConfig,
} from './listConfigs';

/** A request of a document kind. Without a method it is a POST. */
export type RequestParams = {endPoint: string; params?: Params; method?: HTTPMethod};

export type DocumentListPage<Row extends object = object> = {
  data: DocumentRecord<Row>[];
  hasNextPage: boolean;
  /** What the server sends beside the rows. */
  extra?: unknown;
  /** Rows that the server sent and that were all shown already. */
  skipped?: number;
};

export type LoadedPages<Row extends object = object> = {
  lastPage: DocumentListPage<Row>;
  allPages: DocumentListPage<Row>[];
};

type PagedListData<Row> = {rows?: Row[] | null; hasNextPage?: boolean; extra?: unknown};
type Identified = {id?: number | string | null};

const PAGE_SIZE = 10;

/**
 * One list of documents: what it asks the server for, how it shows a row, what the user can filter and do. A subclass
 * says what is special about its kind. The list itself holds no rows: views ask it.
 */
export abstract class DocumentList<Row extends object = object> {
  /** What one document is called. */
  abstract readonly documentName: string;
  /** The title of the list, where "documents of this kind" doesn't do. */
  readonly documentListName?: string;
  /** Cards stand apart, "normal" rows follow each other closely. */
  readonly documentListItemStyle: 'card' | 'normal' = 'card';
  /** A press on a document opens it, unless there is a click handler. */
  readonly documentDetail?: DocumentDetail<Row>;
  readonly clickHandler?: DocumentListClickHandler<Row>;
  readonly messageCreater?: DocumentListMessageCreater;
  /** A help button explains the list with it. */
  readonly helpInfo?: {title: string; desc: string};

  /** The identifier is part of every key: two lists that show the same documents each have their own. */
  constructor(readonly documentUniqueID: string) {}

  /** Shows one document. */
  abstract getDocumentListItem(): RowView<DocumentListItemProps<Row>>;

  /** Without a request the list stays empty. */
  getListRequestParams(): RequestParams | undefined {
    return undefined;
  }

  /** Without a request there are no sums above the rows. */
  getListSummaryRequestParams(): RequestParams | undefined {
    return undefined;
  }

  /** What the list asks for from the start. */
  getListDefaultParams(): Params | undefined {
    return undefined;
  }

  getQuickFilterConfig(): DocumentListQuickFilterConfig | undefined {
    return undefined;
  }

  getFilterConfig(): DocumentListFilterConfig | undefined {
    return undefined;
  }

  getSearchConfig(): DocumentListSearchConfig | undefined {
    return undefined;
  }

  /** What the user can do to the documents, in the order of the buttons. */
  getOperations(): DocumentOperation<Row>[] {
    return [];
  }

  /** The module that creates such documents. */
  getCreateModuleCode(): string | undefined {
    return undefined;
  }

  createDocumentKey(row: Row) {
    const {id} = row as Identified;
    return id ? `${id}_${this.documentUniqueID}` : '';
  }

  /** `requestParams` are those that brought the rows. */
  listDataToDocuments(rows: Row[], _requestParams?: Params): DocumentRecord<Row>[] {
    return rows.map((row) => ({...row, documentKey: this.createDocumentKey(row)}));
  }

  /** Servers page by offset: while the user reads, documents come and go, and rows on the phone go too. */
  getListDataPageParams(loaded?: LoadedPages<Row>): Params {
    const offset = (loaded?.allPages ?? []).reduce(
      (sum, page) => sum + page.data.length + (page.skipped ?? 0),
      0,
    );
    return {pageNum: 0, pageSize: PAGE_SIZE, offset};
  }

  /** Documents that have moved down since the last page come twice. */
  filterDuplicateListData(documents: DocumentRecord<Row>[], loaded?: LoadedPages<Row>) {
    const known = new Set(loaded?.allPages.flatMap(({data}) => data.map(({documentKey}) => documentKey)));
    return documents.filter(({documentKey}) => !known.has(documentKey));
  }

  getListData(params: Params, loaded?: LoadedPages<Row>): HTTPTask<DocumentListPage<Row>> {
    const request = this.getListRequestParams();
    if (!request) return settled({data: this.listDataToDocuments([]), hasNextPage: false});
    const body = mergeParams(request.params, params, this.getListDataPageParams(loaded));
    const task = createHTTPTask<PagedListData<Row> | null>(
      request.endPoint,
      body,
      request.method,
      LOGIN_FIELDS,
    );
    const toPage = ({rows, hasNextPage = false, extra}: PagedListData<Row>): DocumentListPage<Row> => {
      const documents = this.listDataToDocuments(rows ?? [], body);
      const data = this.filterDuplicateListData(documents, loaded);
      return {
        data,
        // The page after one without rows would begin at the same place, and so on for ever.
        hasNextPage: hasNextPage && documents.length > 0,
        extra,
        skipped: data.length ? 0 : documents.length,
      };
    };
    return {canceler: task.canceler, promise: task.promise.then((answer) => toPage(answer ?? {}))};
  }

  listSummaryDataToSummaryItems(summary: object): SummaryItem[] {
    const {count = 0} = summary as {count?: number};
    const label = t('business:document_list.total_count', {name: this.documentName});
    return [{label, value: String(count), type: 'count'}];
  }

  getListSummaryData(params: Params): HTTPTask<SummaryItem[]> {
    const request = this.getListSummaryRequestParams();
    if (!request) return settled(this.listSummaryDataToSummaryItems({}));
    const body = mergeParams(request.params, params);
    const task = createHTTPTask<object | null>(request.endPoint, body, request.method, LOGIN_FIELDS);
    const toItems = (answer: object | null) => this.listSummaryDataToSummaryItems(answer ?? {});
    return {canceler: task.canceler, promise: task.promise.then(toItems)};
  }
}

/** The list's own parameters say which tally sets it covers. */
const LOGIN_FIELDS: Flag[] = ['sysCode', 'userId'];

function settled<Data>(data: Data): HTTPTask<Data> {
  return {canceler: () => {}, promise: Promise.resolve(data)};
}
