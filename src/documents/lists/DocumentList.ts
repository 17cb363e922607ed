import {createHTTPTask, type Flag} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import type {HTTPMethod, HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {
  countTile,
  summaryToItems,
  type SummaryItem,
  type SummaryTiles,
} from '@/documents/display/summaryItems';
import type {Form} from '@/forms/Form';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {DropDownMenuConfig} from '../filters/DropDownMenuConfig';
import type {ListDays} from '../filters/ListDays';
import type {RowView} from '../RowView';
import type {DocumentListItemProps} from './DocumentListItemProps';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {
  DocumentListFilterConfig,
  DocumentListQuickFilterConfig,
  DocumentListSearchConfig,
  type DocumentListClickHandler,
  type DocumentListMessageCreater,
} from './listConfigs';

/** A request of a document kind. Without a method it is a POST. */
export type RequestParams = {endPoint: string; params?: Params; method?: HTTPMethod};

export type DocumentListPage<Row extends object = object> = {
  data: DocumentRecord<Row>[];
  hasNextPage: boolean;
  /** What the server sends beside the rows. */
  extra?: unknown;
  /** How many places it takes in the server's list: the next page begins behind them. */
  places: number;
  /** How many of them had rows that were known: the pages before took more places than was thought. */
  repeated?: number;
  /** It has stayed while the first page was asked for again. */
  isOutdated?: boolean;
};

export type LoadedPages<Row extends object = object> = {
  lastPage: DocumentListPage<Row>;
  allPages: DocumentListPage<Row>[];
};

/** What is to be done to some documents of a list. */
type Task = {
  documentUniqueID: string;
  fixedParams: Params;
  defaultParams: Params;
  /** Parameters that are the same for all that waits: to filter by them would find nothing. */
  withoutFilters: readonly string[];
  operation: DocumentOperation;
};

type PagedListData<Row> = {rows?: Row[] | null; hasNextPage?: boolean; extra?: unknown};
type Identified = {id?: number | string | null};

const PAGE_SIZE = 10;

/**
 * One list of documents. A subclass is a table of what is special about its kind; the methods answer from that table,
 * and a kind that has to decide overrides the method. What depends on the constructor's parameters is set there. The
 * functions of a list that others extend name their types, `(): Form => new OrderFilterForm()`: so theirs may differ.
 *
 * The list itself holds no rows: views ask it.
 *
 * `NoInfer`: operations and keys may know less than a whole row. Functions that take a list learn its rows from the rest.
 */
export abstract class DocumentList<Row extends object = object> {
  /** What one document is called. */
  abstract readonly documentName: string;
  /** The title of the list, where "documents of this kind" doesn't do. */
  documentListName?: string;
  /** Shows one document. */
  protected abstract readonly card: RowView<DocumentListItemProps<Row>>;
  /** Cards stand apart, "normal" rows follow each other closely. */
  readonly documentListItemStyle: 'card' | 'normal' = 'card';
  /** A press on a document opens it, unless there is a click handler. */
  readonly documentDetail?: DocumentDetail<Row>;
  readonly clickHandler?: DocumentListClickHandler<Row>;
  readonly messageCreater?: DocumentListMessageCreater;
  /** A help button explains the list with it. */
  readonly helpInfo?: {title: string; desc: string};

  /** Where the rows come from. Without it the list stays empty. */
  protected endPoint?: string;
  /** Where the sums above the rows come from. Without it there are none. */
  protected summaryEndPoint?: string;
  /** Part of both requests, below all that the user can change. */
  protected fixedParams?: Params;
  /** The tiles of the sums. Without them there is one: how many documents there are. */
  protected summaryTiles?: SummaryTiles;
  /** The tiles of sums that come with the first page, where nothing else brings them. */
  protected firstPageTiles?: SummaryTiles;

  /** The days that the list covers. Their drop-down comes first. */
  protected days?: ListDays;
  /** What the list begins with besides its days and the user's tally sets. */
  protected defaultParams?: Params;
  protected quickFilters: () => DropDownMenuConfig[] = () => [];
  protected filterForm?: () => Form<object, object>;
  /** What the search box offers to look for. Without it there is no box. */
  protected searchPlaceholder?: string;

  /** What the user can do to the documents, in the order of the buttons. */
  protected operations: () => DocumentOperation<NoInfer<Row>>[] = () => [];
  /** The module that creates such documents: the "+" above the list. */
  protected createModuleCode?: string;

  constructor(
    /** Part of every key: two lists that show the same documents each have their own. */
    readonly documentUniqueID: string,
    /** Laid over what the list begins with; a key without a value takes a default away. */
    public initialParams?: Params,
  ) {}

  /** Cuts the list down to what waits for one thing to be done. It gets keys of its own. */
  cutDownTo({documentUniqueID, fixedParams, defaultParams, withoutFilters, operation}: Task) {
    Object.assign(this, {documentUniqueID, createModuleCode: undefined, operations: () => [operation]});
    this.fixedParams = {...this.fixedParams, ...fixedParams};
    this.initialParams = {...this.initialParams, ...defaultParams};
    this.days = this.days?.ofWhatWaits();

    const {quickFilters, filterForm} = this;
    const isLeftOut = (params: Params = {}) => withoutFilters.some((name) => name in params);
    this.quickFilters = () => quickFilters().filter(({data}) => !data.some(({value}) => isLeftOut(value)));
    this.filterForm = filterForm && (() => withoutFields(filterForm(), isLeftOut));
    return this;
  }

  /**
   * Whether its rows rest on other documents, like what a customer owes. They are asked for again once the user is back from
   * changing those: mostly they lie behind the rows.
   */
  restsOnOthers() {
    return this.clickHandler !== undefined;
  }

  getDocumentListItem() {
    return this.card;
  }

  getListRequestParams(): RequestParams | undefined {
    return this.endPoint ? {endPoint: this.endPoint, params: this.fixedParams} : undefined;
  }

  getListSummaryRequestParams(): RequestParams | undefined {
    return this.summaryEndPoint ? {endPoint: this.summaryEndPoint, params: this.fixedParams} : undefined;
  }

  getListDefaultParams(): Params {
    return mergeParams(
      RequestParamsUtils.getDocumentListDefaultParams('tallyset'),
      this.days?.getDefaultParams(),
      this.defaultParams,
      this.initialParams,
    );
  }

  getQuickFilterConfig(): DocumentListQuickFilterConfig | undefined {
    const dropDowns = [...(this.days ? [this.days.createDropDown()] : []), ...this.quickFilters()];
    return dropDowns.length ? new DocumentListQuickFilterConfig(dropDowns) : undefined;
  }

  getFilterConfig(): DocumentListFilterConfig | undefined {
    return this.filterForm && new DocumentListFilterConfig(this.filterForm());
  }

  getSearchConfig(): DocumentListSearchConfig | undefined {
    return this.searchPlaceholder ? new DocumentListSearchConfig(this.searchPlaceholder) : undefined;
  }

  getOperations() {
    return this.operations();
  }

  getCreateModuleCode() {
    return this.createModuleCode;
  }

  /** Empty where nothing tells the row from others. */
  createDocumentKey(row: NoInfer<Row>) {
    const {id} = row as Identified;
    return id ? `${id}_${this.documentUniqueID}` : '';
  }

  /** `requestParams` are those that brought the rows. A row without a key is known by its place in the list. */
  listDataToDocuments(rows: Row[], requestParams?: Params): DocumentRecord<Row>[] {
    const offset = Number(requestParams?.offset ?? 0);
    return rows.map((row, index) => ({
      ...row,
      documentKey: this.createDocumentKey(row) || `#${offset + index}_${this.documentUniqueID}`,
    }));
  }

  /**
   * Servers page by offset. The rows on the phone don't tell it: some came twice, and others stay in sight though the
   * server leaves them out by now. A row that was changed several times counts as several that have left.
   */
  getListDataPageParams(loaded?: LoadedPages<Row>): Params {
    const offset = (loaded?.allPages ?? []).reduce((sum, {places}) => sum + places, 0);
    return {pageNum: 0, pageSize: PAGE_SIZE, offset: Math.max(0, offset)};
  }

  /** Documents that have moved down since the last page come twice. */
  filterDuplicateListData(documents: DocumentRecord<Row>[], loaded?: LoadedPages<Row>) {
    const known = new Set(loaded?.allPages.flatMap(({data}) => data.map(({documentKey}) => documentKey)));
    return documents.filter(({documentKey}) => !known.has(documentKey));
  }

  getListData(params: Params, loaded?: LoadedPages<Row>): HTTPTask<DocumentListPage<Row>> {
    const request = this.getListRequestParams();
    if (!request) return settled({data: this.listDataToDocuments([]), places: 0, hasNextPage: false});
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
        places: documents.length,
        repeated: documents.length - data.length,
        // The page after one without rows would begin at the same place, and so on for ever.
        hasNextPage: hasNextPage && documents.length > 0,
        extra,
      };
    };
    return {canceler: task.canceler, promise: task.promise.then((answer) => toPage(answer ?? {}))};
  }

  listSummaryDataToSummaryItems(summary: object): SummaryItem[] {
    const label = t('business:document_list.total_count', {name: this.documentName});
    return summaryToItems(summary, this.summaryTiles ?? [countTile('count', label, '0')]);
  }

  /** The sums that the first page has brought. */
  getFirstPageSummary(extra: unknown): SummaryItem[] {
    const sums = Object(extra ?? {}) as object;
    return Object.values(sums).some(Boolean) ? summaryToItems(sums, this.firstPageTiles ?? []) : [];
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

/** The form without the rows that ask for certain parameters. */
function withoutFields(form: Form<object, object>, isLeftOut: (params?: Params) => boolean) {
  const getFields = form.getFields.bind(form);
  form.getFields = () => getFields().filter((field) => !isLeftOut(field.transformFormValueToSubmitValue({})));
  return form;
}

/** The list's own parameters say which tally sets it covers. */
const LOGIN_FIELDS: Flag[] = ['sysCode', 'userId'];

function settled<Data>(data: Data): HTTPTask<Data> {
  return {canceler: () => {}, promise: Promise.resolve(data)};
}
