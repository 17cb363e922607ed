import {FormField, type FormViewItemProps} from '../FormField';
import {TLFormItemSectionTitle} from '../rows/TLFormItemSectionTitle';

type FormFieldSectionHeaderProps = {
  fieldName?: string;
  title?: string;
  showRequiredMark?: boolean;
  numberOfLines?: number;
};

/** The title of the rows below it. */
export class FormFieldSectionHeader extends FormField {
  constructor(readonly props: FormFieldSectionHeaderProps) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemSectionHeader;
  }
}

function FormViewItemSectionHeader({formField}: FormViewItemProps<FormFieldSectionHeader>) {
  const {title = '', showRequiredMark, numberOfLines} = formField.props;
  return (
    <TLFormItemSectionTitle title={title} isRequired={showRequiredMark} numberOfLines={numberOfLines || 2} />
  );
}
