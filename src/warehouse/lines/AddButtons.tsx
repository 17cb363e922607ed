import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {AddCircleOutlineIcon, BarCodeScanIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type AddButtonsProps = {onPressManualAdd: () => void; onPressScanToAdd: () => void};

/** Two ways to add a material: from the catalogue, or by the code on it. */
export function AddButtons({onPressManualAdd, onPressScanToAdd}: AddButtonsProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const buttons = [
    {
      title: t('form_view_item_product_items.manual_add'),
      Icon: AddCircleOutlineIcon,
      onPress: onPressManualAdd,
    },
    {title: t('form_view_item_product_items.scan_to_add'), Icon: BarCodeScanIcon, onPress: onPressScanToAdd},
  ];
  return (
    <View
      style={{
        flexDirection: 'row',
        gap: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      {buttons.map(({title, Icon, onPress}) => (
        <TLButtonSubtle
          key={title}
          title={title}
          containerStyle={{flex: 1, flexDirection: 'row-reverse', gap: DEFAULT_SPACE}}
          onPress={onPress}
        >
          <Icon size={fontSizes.lg} color={colorSchemeToColor('success', 500)} />
        </TLButtonSubtle>
      ))}
    </View>
  );
}
