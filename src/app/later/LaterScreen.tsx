import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Stands where a screen of a later version will be, and says so. */
export function LaterScreen() {
  const {colors} = useAppTheme();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar />
      <LaterNote />
    </View>
  );
}

export function LaterNote() {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{flex: 1, alignItems: 'center', justifyContent: 'center', padding: 2 * DEFAULT_MARGIN}}>
      <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
        {t('home_chart.under_development')}
      </Text>
    </View>
  );
}
