import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import {HtmlView} from './HtmlView';

export function PrivacyPolicyScreen() {
  const {t} = useTranslation('legal');
  const {colors} = useAppTheme();
  return (
    <TLScreen title={t('privacy_policy.title')}>
      <HtmlView
        title={t('privacy_policy.title')}
        html={t('privacy_policy.html', {color: colors.LabelColor})}
        backgroundColor={colors.GroupedBackgroundColor}
      />
    </TLScreen>
  );
}
