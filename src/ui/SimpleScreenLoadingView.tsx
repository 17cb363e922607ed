import {ActivityIndicator, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from './theme/colorSchemeToColor';

/** The spinner of screens and lists whose first page is on its way. */
export function SimpleScreenLoadingView() {
  const {t} = useTranslation('components');
  return (
    <View style={{flexDirection: 'row', justifyContent: 'center', padding: DEFAULT_MARGIN}}>
      <ActivityIndicator
        accessible
        accessibilityLabel={t('loading')}
        size="small"
        color={colorSchemeToColor('primary', 500)}
      />
    </View>
  );
}
