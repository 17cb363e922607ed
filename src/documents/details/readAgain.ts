import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/**
 * The document as it stands after the server has answered a write. That answer counts whether or not the document can be
 * read again: then what is known here must do.
 */
export const readAgain = <Row extends object>(detail: DocumentDetail<Row>, known: DocumentRecord<Row>) =>
  detail.getDocumentDetail(known).catch(() => known);
