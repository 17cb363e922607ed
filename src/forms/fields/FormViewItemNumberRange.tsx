import {Text, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemNumberBox} from '../rows/TLFormItemNumberBox';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import type {FormFieldNumberRange} from './FormFieldNumberRange';

/** Like a range of days, it takes the width of a phone: beside a title nobody could read the hints. */
export function FormViewItemNumberRange({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldNumberRange>) {
  const {title, required, fromNumberPlaceholder, toNumberPlaceholder} = formField.props;
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  return (
    <TLFormItemRow title={title} required={required} error={error} titleOnTop>
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
        }}
      >
        <TLFormItemNumberBox
          placeholder={fromNumberPlaceholder ?? t('form_view.number_range.min_amount')}
          value={value?.fromNumber}
          onChangeText={(fromNumber) => onChangeValue({...value, fromNumber})}
          onBlur={onTouched}
        />
        <Text style={{color: colors.SecondaryLabelColor}}>~</Text>
        <TLFormItemNumberBox
          placeholder={toNumberPlaceholder ?? t('form_view.number_range.max_amount')}
          value={value?.toNumber}
          onChangeText={(toNumber) => onChangeValue({...value, toNumber})}
          onBlur={onTouched}
        />
      </View>
    </TLFormItemRow>
  );
}
