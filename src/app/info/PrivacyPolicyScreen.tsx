import {View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {HtmlView} from './HtmlView';

export function PrivacyPolicyScreen() {
  const {t} = useTranslation('legal');
  const {colors} = useAppTheme();
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={t('privacy_policy.title')} />
      <HtmlView
        title={t('privacy_policy.title')}
        html={t('privacy_policy.html', {color: colors.LabelColor})}
        backgroundColor={colors.GroupedBackgroundColor}
      />
    </View>
  );
}
