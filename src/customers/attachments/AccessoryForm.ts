import type {TLImageData} from '@/core/files/TLImageData';
import {t} from '@/i18n/translate';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';

export type AccessoryFormValues = {files?: TLImageData[]};

export class AccessoryForm extends Form<AccessoryFormValues> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonTitle = t('screens:accessory_management.update');
  override submitButtonColorScheme = 'primary' as const;

  override getFields() {
    return [
      new FormFieldImagePicker({
        fieldName: 'files',
        title: t('screens:accessory_management.image_attachment'),
        multiple: true,
        maxImageCount: 9,
      }),
    ];
  }
}
