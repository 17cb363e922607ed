import {withoutNulls} from '@/core/util/recordValues';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentForm} from './DocumentForm';
import {EditDocument} from './EditDocument';

/** Edits documents of one kind in the form that also creates them. */
export abstract class EditBill<Row extends object, Values extends object> extends EditDocument<Row, Values> {
  protected abstract readonly form: DocumentForm<Row, Values>;

  override getDocumentDetail() {
    return this.form.getDetail();
  }
  override getForm(values?: Partial<Values>) {
    return this.form.getForm(values);
  }
  override getFormInitialData(document: DocumentRecord<Row>) {
    return this.form.toValues(withoutNulls(document));
  }
  override getDocumentDataToSave(values: Values, _document?: DocumentRecord<Row>): object {
    return this.form.toSaveBody(values);
  }
  override getSaveDocumentRequestParams() {
    return {endPoint: this.form.endPoint};
  }

  /** All attachments as if they were new: a save tells only what has become of them. */
  protected override getDataToCompare(values: Values, document: DocumentRecord<Row>) {
    return this.getDocumentDataToSave({...values, currentAccessories: []}, document);
  }
}
