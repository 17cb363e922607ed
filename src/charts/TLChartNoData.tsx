import {Text, View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {DatabaseAlertOutlineIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Fills the place of a chart that has nothing to show. */
export function TLChartNoData() {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}>
      <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
        <DatabaseAlertOutlineIcon size={fontSizes.xl} color={colors.SecondaryLabelColor} />{' '}
        {t('chart.no_data')}
      </Text>
    </View>
  );
}
