import type {Form} from '@/forms/Form';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';

/** The one form in which documents of a kind are created and edited. */
export type DocumentForm<Row extends object, Values extends object> = {
  /** Where they are saved. */
  endPoint: string;
  getDetail: () => DocumentDetail<Row>;
  /** `isNumberedByHand`: the form has to ask for the number. */
  getForm: (values?: Partial<Values>, isNumberedByHand?: boolean) => Form<Values, object>;
  /** A stored document as the form wants it. */
  toValues: (document: DocumentRecord<Row>) => Partial<Values>;
  /** The submitted form as the server wants it. */
  toSaveBody: (values: Values) => object;
};

/** What creating needs of it. A new document without a detail isn't shown. */
export type NewDocumentForm<Values extends object> = Omit<
  DocumentForm<object, Values>,
  'toValues' | 'getDetail'
> & {getDetail?: () => DocumentDetail};
