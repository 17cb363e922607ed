import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '../DocumentRecord';
import type {RequestParams} from '../lists/DocumentList';
import type {GenericDetail, GenericDetailSection} from './GenericDetail';
import {removeEmptyItemAndSections} from './removeEmptyItemAndSections';

type Identified = {id?: number | string | null; billCode?: string | null};

/**
 * One kind of document, whole: how it is loaded and what it shows. A subclass gives the path and its sections, with
 * every row that the kind can have; those without a value are left out. It keeps nothing between two loads.
 */
export abstract class DocumentDetail<Row extends object = object> {
  /** Where the server gives one document. A kind without it is shown from the row of its list. */
  protected readonly endPoint?: string;

  /** What else tells the server which document is meant, such as the work centre that makes an order. */
  protected getQuery(_document: Row): Params {
    return {};
  }

  /** By its id, or, after a scan, by its code alone. */
  getRequestParams(document: Row): RequestParams | undefined {
    const {id, billCode} = document as Identified;
    if (!this.endPoint) return undefined;
    const query = this.getQuery(document);
    if (id) return {endPoint: `${this.endPoint}/${id}`, params: query};
    if (billCode) return {endPoint: this.endPoint, params: {billCode, ...query}};
    return undefined;
  }

  protected abstract getSections(record: Row): GenericDetailSection[];

  documentToGenericDetail(record: DocumentRecord<Row>): GenericDetail {
    return removeEmptyItemAndSections({src: record, sections: this.getSections(record)});
  }

  /** The whole document under the key of the one that was asked for. */
  async getDocumentDetail(document: DocumentRecord<Row>): Promise<DocumentRecord<Row>> {
    const request = this.getRequestParams(document);
    if (!request) return document;
    const {endPoint, params, method = 'get'} = request;
    const record = await createHTTPTask<Row | null>(endPoint, params, method).promise;
    if (!record) throw new Error(t('business:document.no_data_error'));
    return {...record, documentKey: document.documentKey};
  }
}
