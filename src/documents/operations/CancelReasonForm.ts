import {t} from '@/i18n/translate';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';

export type CancelReason = {reason: string};

/** Why a document is voided. */
export class CancelReasonForm extends Form<CancelReason> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonTitle = t('screens:cancel_document.cancel_button');
  override submitButtonColorScheme = 'danger' as const;

  constructor(private readonly maxLength: number) {
    super();
  }

  override getFields() {
    const {maxLength} = this;
    return [
      new FormFieldTextInput({
        fieldName: 'reason',
        title: t('screens:cancel_document.reason_title'),
        required: true,
        maxLength,
        placeholder: t('screens:cancel_document.reason_placeholder', {maxLength}),
        autoFocus: true,
      }),
    ];
  }
}
