import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';

export type CancelReason = {reason: string};

/** What the server keeps of a reason. */
export const MAX_REASON_LENGTH = 100;

/** Why a document is voided, or a task ended. */
export class CancelReasonForm extends Form<CancelReason> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonColorScheme = 'danger' as const;
  override submitButtonTitle;

  constructor(private readonly texts: {title: string; placeholder: string; submit: string}) {
    super();
    this.submitButtonTitle = texts.submit;
  }

  override getFields() {
    const {title, placeholder} = this.texts;
    return [
      new FormFieldTextInput({
        fieldName: 'reason',
        title,
        required: true,
        maxLength: MAX_REASON_LENGTH,
        placeholder,
        autoFocus: true,
      }),
    ];
  }
}
