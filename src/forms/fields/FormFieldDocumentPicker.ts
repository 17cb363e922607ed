import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {FormField} from '../FormField';
import type {QrCodeHandler} from '../scan/QrCodeHandler';
import {FormViewItemDocumentPicker} from './FormViewItemDocumentPicker';

export type FormFieldDocumentPickerProps = {
  fieldName?: string;
  /** The documents to choose from. */
  documentList: DocumentList;
  title?: string;
  /** What of the document the row shows: "billCode", "customerName". */
  documentLabelFieldName: string;
  required?: boolean;
  placeholder?: string;
  /** Lets the user scan the document's code too: finds the document by it. */
  qrCodeHandler?: QrCodeHandler;
  editable?: boolean;
};

/** One document, chosen from a list of its kind. */
export class FormFieldDocumentPicker extends FormField<DocumentRecord> {
  constructor(readonly props: FormFieldDocumentPickerProps) {
    super(props.fieldName);
  }

  override validate(document: DocumentRecord | undefined) {
    const {required, title = ''} = this.props;
    if (!required || document) return undefined;
    return t('business:form.validation.field_required', {field: title});
  }

  override getFormViewItem() {
    return FormViewItemDocumentPicker;
  }
}
