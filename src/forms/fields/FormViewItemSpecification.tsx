import {Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, MAX_CONTENT_WIDTH, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemNumberBox} from '../rows/TLFormItemNumberBox';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {useAutoFocus} from '../rows/useAutoFocus';
import type {FormFieldSpecification} from './FormFieldSpecification';
import {lengthTypes} from '../pickers/values/itemPickers';

export function FormViewItemSpecification({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldSpecification>) {
  const {title, required, autoFocus} = formField.props;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const widthBox = useAutoFocus(autoFocus);
  const isNarrow = useWindowDimensions().width < MAX_CONTENT_WIDTH; // beside the title nobody could read the sides
  const titleOnTop = isNarrow || !title;
  return (
    <TLFormItemRow title={title} required={required} error={error} titleOnTop={titleOnTop}>
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          paddingRight: titleOnTop ? 0 : DEFAULT_MARGIN,
        }}
      >
        <TLFormItemNumberBox
          ref={widthBox}
          placeholder={t('form_view.item_specification.width')}
          value={value?.width}
          onChangeText={(width) => onChangeValue({...value, width})}
          onBlur={onTouched}
        />
        <Text style={{fontSize: fontSizes.md, color: colors.PlaceholderTextColor}}>x</Text>
        <TLFormItemNumberBox
          placeholder={t('form_view.item_specification.height')}
          value={value?.height}
          onChangeText={(height) => onChangeValue({...value, height})}
          onBlur={onTouched}
        />
        <TLSegmentedControl2
          accessibilityLabel={title}
          values={lengthTypes}
          selectedIndex={lengthTypes.findIndex((unit) => unit === value?.lengthType)}
          width={lengthTypes.length * TOUCH_TARGET}
          height={TOUCH_TARGET}
          fontSize={fontSizes.sm}
          onPress={(text) => {
            onChangeValue({...value, lengthType: lengthTypes.find((unit) => unit === text)});
            onTouched();
          }}
        />
      </View>
    </TLFormItemRow>
  );
}
