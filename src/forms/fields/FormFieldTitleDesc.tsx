import {Text} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormField, type FormViewItemProps} from '../FormField';
import {TLFormItemRow} from '../rows/TLFormItemRow';

/** A fact about the record that can't be changed here. */
export class FormFieldTitleDesc extends FormField<string | number> {
  constructor(readonly props: {fieldName?: string; title?: string}) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemTitleDesc;
  }
}

function FormViewItemTitleDesc({formField, value}: FormViewItemProps<FormFieldTitleDesc>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const text = typeof value === 'number' ? NumberUtils.toString(value) : toText(value);
  return (
    <TLFormItemRow title={formField.props.title}>
      <Text
        numberOfLines={2}
        style={{
          flex: 1,
          paddingVertical: DEFAULT_SPACE,
          paddingRight: DEFAULT_MARGIN,
          fontSize: fontSizes.md,
          color: text ? colors.SecondaryLabelColor : colors.PlaceholderTextColor,
        }}
      >
        {text || t('form.empty_value')}
      </Text>
    </TLFormItemRow>
  );
}
