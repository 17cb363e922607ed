import type {TLImageData} from '@/core/files/TLImageData';
import {t} from '@/i18n/translate';
import {FormFieldSegmentedValues} from '@/forms/fields/FormFieldSegmentedValues';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldTextInputArea} from '@/forms/fields/FormFieldTextInputArea';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';

export type Feedback = {
  questionName?: string;
  /** 1 interface, 2 function, 3 other. */
  questionType?: number;
  telephone?: string;
  content: string;
  files?: TLImageData[];
};

const LONGEST = 200;

export class FeedbackForm extends Form<Feedback> {
  override getFields() {
    return [
      new FormFieldSegmentedValues({
        title: t('business:feedback_form.question_type'),
        values: [
          {label: t('business:feedback_form.interface'), value: 1},
          {label: t('business:feedback_form.function'), value: 2},
          {label: t('business:feedback_form.other'), value: 3},
        ],
        labelFieldName: 'questionName',
        valueFieldName: 'questionType',
      }),
      new FormFieldTextInput({
        fieldName: 'telephone',
        title: t('business:feedback_form.contact_phone'),
        keyboardType: 'phone-pad',
      }),
      new FormFieldTextInputArea({
        fieldName: 'content',
        title: t('business:feedback_form.feedback_content'),
        placeholder: t('business:feedback_form.content_limit', {maxLength: LONGEST}),
        maxLength: LONGEST,
        required: true,
      }),
      new FormFieldImagePicker({
        fieldName: 'files',
        title: t('business:feedback_form.image_attachments'),
        multiple: true,
        maxImageCount: 3,
      }),
    ];
  }
}
