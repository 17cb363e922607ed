import {getRegisteredOutputItems, useRegisteredOutput} from '@/core/state/registeredOutput';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useTranslation} from '@/i18n/useTranslation';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TitleDescRow} from '@/ui/rows/TitleDescRow';
import {TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {changeCustomData} from './customData';

/** How a scan registers output. */
export function RegisteredOutputSettingScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();
  const current = useRegisteredOutput();
  const choose = (registeredOutputCode: string) =>
    runWithOverlay(overlay, {
      loading: t('registered_output.loading.setting'),
      success: t('registered_output.loading.success'),
      fail: t('registered_output.loading.fail'),
      run: () => changeCustomData({registeredOutputCode}),
      then: navigation.goBack,
    });
  return (
    <ScrollScreen title={t('registered_output.title')} overlay={overlay}>
      {getRegisteredOutputItems().map(({code, name, desc}) => (
        <TitleDescRow
          key={code}
          isBold
          title={name}
          desc={desc}
          role="checkbox"
          aria-checked={code === current?.code}
          onPress={() => choose(code)}
        >
          {code === current?.code && <TLOptionItemSelectedIcon />}
        </TitleDescRow>
      ))}
    </ScrollScreen>
  );
}
