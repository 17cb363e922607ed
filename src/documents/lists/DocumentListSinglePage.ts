import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import type {HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import {DocumentList, type DocumentListPage} from './DocumentList';

/** A list that the server sends whole, as a bare array: most reports. */
export abstract class DocumentListSinglePage<Row extends object = object> extends DocumentList<Row> {
  override getListData(params: Params): HTTPTask<DocumentListPage<Row>> {
    const request = this.getListRequestParams();
    if (!request) return super.getListData(params);
    const body = mergeParams(request.params, params);
    const {canceler, promise} = createHTTPTask<Row[] | null>(request.endPoint, body, request.method);
    const toPage = (rows: Row[]) => ({
      data: this.listDataToDocuments(rows, body),
      places: rows.length,
      hasNextPage: false,
    });
    return {canceler, promise: promise.then((rows) => toPage(rows ?? []))};
  }
}
