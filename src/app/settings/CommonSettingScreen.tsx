import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import type {MapType} from '@/core/maps/MapUtils';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {PickerValue} from '@/core/util/PickerValue';
import {getSupportedLanguagesFromServerInfo} from '@/i18n/getSupportedLanguagesFromServerInfo';
import {useLanguage} from '@/i18n/Localization';
import {useTranslation} from '@/i18n/useTranslation';
import {getLanguageName, LanguagePicker} from '@/forms/pickers/values/LanguagePicker';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {CommonSettingItemSwitch} from './CommonSettingItemSwitch';
import {changeCustomData, useCustomData} from './customData';
import {MapTypePicker, mapTypeToPickerValue} from './MapTypePicker';
import {speakLanguage} from './speakLanguage';

const mapResult = ['CommonSettingScreen', 'PickMap'];
const languageResult = ['CommonSettingScreen', 'PickLanguage'];

/** What the user sets on this phone: colours, sounds, the map app and the language. */
export function CommonSettingScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const overlay = useLoadingModal();
  const {playAudio = true, defaultMapType} = useCustomData() ?? {};
  const language = useLanguage();
  const [hasLanguages] = useState(() => getSupportedLanguagesFromServerInfo().length > 0);

  const tellFailure = (error: unknown) => overlay.showFail(t('common_setting.setting_failed'), error);
  useScreenCallbackData<PickerValue[]>(mapResult, ([map]) => {
    if (map) changeCustomData({defaultMapType: map.value as MapType}).catch(tellFailure);
  });
  useScreenCallbackData<PickerValue[]>(languageResult, ([chosen]) => {
    if (chosen) speakLanguage(String(chosen.value), client).catch(tellFailure);
  });

  const map = defaultMapType && mapTypeToPickerValue(defaultMapType);
  const pickMap = () =>
    navigation.navigate('Picker', {
      picker: new MapTypePicker(),
      queryKey: mapResult,
      title: t('common_setting.default_map.title'),
      initialSelectedValues: map ? [map] : [],
    });
  const pickLanguage = () =>
    navigation.navigate('Picker', {
      picker: new LanguagePicker(),
      queryKey: languageResult,
      title: t('common_setting.language.title'),
      initialSelectedValues: [{label: getLanguageName(language), value: language}],
    });

  return (
    <ScrollScreen title={t('common_setting.title')} overlay={overlay}>
      <TLOptionItem
        title={t('common_setting.dark_mode')}
        rightIcon={TLOptionItemRightIcon}
        onPress={() => navigation.navigate('DarkModeSetting')}
      />
      <CommonSettingItemSwitch
        title={t('common_setting.play_audio.title')}
        desc={t('common_setting.play_audio.desc')}
        value={playAudio}
        onChange={() => void changeCustomData({playAudio: !playAudio}).catch(tellFailure)}
      />
      <TLOptionItem
        title={t('common_setting.default_map.title')}
        desc={map?.label}
        rightIcon={TLOptionItemRightIcon}
        onPress={pickMap}
      />
      {hasLanguages && (
        <TLOptionItem
          title={t('common_setting.language.title')}
          desc={getLanguageName(language)}
          rightIcon={TLOptionItemRightIcon}
          extraData={language}
          onPress={pickLanguage}
        />
      )}
    </ScrollScreen>
  );
}
