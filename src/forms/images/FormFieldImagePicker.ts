import type {AccessoryType} from '@/core/files/AccessoryTypeUtils';
import type {TLImageData} from '@/core/files/TLImageData';
import {t} from '@/i18n/translate';
import {FormField, type FormContext} from '../FormField';
import {FormViewItemImagePicker} from './FormViewItemImagePicker';

export type FormFieldImagePickerProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  /** Off, there is room for one picture only. */
  multiple?: boolean;
  cropping?: boolean;
  /** Off, pictures are sent as large as the camera makes them. */
  useCompress?: boolean;
  /** 0 sets no limit. */
  maxImageCount?: number;
  canInputRemark?: boolean;
  canInputWorkCenter?: boolean;
  canInputType?: boolean;
  availableTypes?: readonly AccessoryType[];
};

/** The pictures of a document. The screen that saves the form uploads them. */
export class FormFieldImagePicker extends FormField<TLImageData[]> {
  readonly props: FormFieldImagePickerProps & {maxImageCount: number};

  constructor(props: FormFieldImagePickerProps) {
    super(props.fieldName);
    this.props = {...props, maxImageCount: props.maxImageCount ?? 18};
  }

  override validate(images: TLImageData[] = [], context?: FormContext) {
    const {required, title = '', maxImageCount} = this.props;
    if (required && images.length === 0) return t('business:form_validation.field_required', {field: title});
    const stored = context?.initialValues[this.fieldName] as TLImageData[] | undefined;
    if (maxImageCount > 0 && images.length > Math.max(maxImageCount, stored?.length ?? 0)) {
      return t('business:form_validation.max_photos_exceeded', {maxCount: maxImageCount});
    }
    return undefined;
  }

  override getFormViewItem() {
    return FormViewItemImagePicker;
  }
}
