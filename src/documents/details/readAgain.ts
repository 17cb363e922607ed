import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/**
 * The document as it stands by now, for those who go on even if it can't be read: after a write, say, as the server's
 * answer counts all the same. Then what is known here must do.
 */
export const readAgain = <Row extends object>(detail: DocumentDetail<Row>, known: DocumentRecord<Row>) =>
  detail.getDocumentDetail(known).catch(() => known);
