import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {FormField, type FormViewItemProps} from '../FormField';
import {TLFormItemSectionTitle} from '../rows/TLFormItemSectionTitle';

/** Says what the form is about, such as the item that it edits: the record tells it. */
export class FormFieldHeading extends FormField<string> {
  constructor(
    fieldName?: string,
    readonly numberOfLines?: number,
  ) {
    super(fieldName);
  }

  override getFormViewItem() {
    return FormViewItemHeading;
  }
}

function FormViewItemHeading({formField, value}: FormViewItemProps<FormFieldHeading>) {
  const {t} = useTranslation('components');
  return (
    <TLFormItemSectionTitle
      title={toText(value)}
      placeholder={t('form_view.no_heading')}
      numberOfLines={formField.numberOfLines}
    />
  );
}
