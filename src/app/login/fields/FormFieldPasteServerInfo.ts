import {EventEmitter} from '@/core/util/EventEmitter';
import {FormField} from '@/forms/FormField';
import {FormViewItemPasteServerInfo} from './FormViewItemPasteServerInfo';

/** Hears a text that should be taken apart into host and port. */
export class PasteServerInfoEventEmitter extends EventEmitter<{data: string}> {}

/** A box for a whole address, as a browser shows it. */
export class FormFieldPasteServerInfo extends FormField<string> {
  constructor(
    readonly eventEmitter: PasteServerInfoEventEmitter,
    fieldName: string,
  ) {
    super(fieldName);
  }

  override getFormViewItem() {
    return FormViewItemPasteServerInfo;
  }
}
