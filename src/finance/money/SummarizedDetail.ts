import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';

/**
 * Of documents whose summary comes as `remark` in lists, and as `description` here. One that is read again tells both:
 * else its card would keep the old summary after an edit.
 */
export abstract class SummarizedDetail<
  Row extends {remark?: string; description?: string},
> extends DocumentDetail<Row> {
  override async getDocumentDetail(document: DocumentRecord<Row>) {
    const current = await super.getDocumentDetail(document);
    return {...current, remark: current.remark || current.description};
  }
}
