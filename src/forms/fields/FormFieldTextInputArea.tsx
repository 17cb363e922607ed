import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemTextBox} from '../rows/TLFormItemTextBox';
import {FormFieldText} from './FormFieldText';

/** Several lines of text. */
export class FormFieldTextInputArea extends FormFieldText {
  override getFormViewItem() {
    return FormViewItemTextInputArea;
  }
}

function FormViewItemTextInputArea({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldTextInputArea>) {
  const {title, required, placeholder, autoFocus} = formField.props;
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemRow title={title} required={required} error={error} titleOnTop>
      <TLFormItemTextBox
        multiline
        scrollEnabled={false}
        numberOfLines={3}
        textAlignVertical="top"
        autoFocus={autoFocus}
        placeholder={placeholder ?? t('form_view.text_input_area.placeholder')}
        value={toText(value)}
        onChangeText={onChangeValue}
        onBlur={onTouched}
        style={{
          flex: 1,
          minHeight: 80,
          padding: DEFAULT_SPACE,
          borderRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.QuaternarySystemFillColor,
        }}
      />
    </TLFormItemRow>
  );
}
