import {Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemTextBox} from '../rows/TLFormItemTextBox';
import type {FormFieldNumberRange, NumberRange} from './FormFieldNumberRange';

export function FormViewItemNumberRange({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldNumberRange>) {
  const {title = '', required, fromNumberPlaceholder, toNumberPlaceholder} = formField.props;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const box = (side: keyof NumberRange, placeholder: string) => (
    <TLFormItemTextBox
      accessibilityLabel={`${title} ${placeholder}`.trim()}
      keyboardType="numeric"
      placeholder={placeholder}
      value={value?.[side] ?? ''}
      onChangeText={(text) => onChangeValue({...value, [side]: text})}
      onBlur={onTouched}
      style={{
        flex: 1,
        minWidth: 0,
        minHeight: TOUCH_TARGET,
        paddingHorizontal: DEFAULT_SPACE,
        borderWidth: 1,
        borderColor: colors.SeparatorColor,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
        fontSize: fontSizes.sm,
      }}
    />
  );
  return (
    <TLFormItemRow title={title} required={required} error={error}>
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          paddingRight: DEFAULT_MARGIN,
        }}
      >
        {box('fromNumber', fromNumberPlaceholder ?? t('form_view.number_range.min_amount'))}
        <Text style={{color: colors.SecondaryLabelColor}}>~</Text>
        {box('toNumber', toNumberPlaceholder ?? t('form_view.number_range.max_amount'))}
      </View>
    </TLFormItemRow>
  );
}
