import {useState} from 'react';
import {useTranslation} from '@/i18n/useTranslation';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLOptionItem, TLOptionItemEmptyIcon, TLOptionItemSelectedIcon} from '@/ui/rows/TLOptionItem';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {CommonSettingItemSwitch} from './CommonSettingItemSwitch';

const schemes = [
  ['light', 'dark_mode.light_mode'],
  ['dark', 'dark_mode.dark_mode'],
] as const;

/**
 * Light or dark colours: as the phone has them, or as the user chooses here. The theme manager tells of new colours
 * only, not of each choice, so the screen holds copies.
 */
export function DarkModeSettingScreen() {
  const {t} = useTranslation('screens');
  const [followsSystem, setFollowsSystem] = useState(TLThemeManager.isFollowSystemColorScheme);
  const [chosen, setChosen] = useState(TLThemeManager.customColorScheme);
  const toggle = () => {
    setFollowsSystem(!followsSystem);
    TLThemeManager.setIsFollowSystemColorScheme(!followsSystem).catch(() => {});
  };
  const choose = (scheme: typeof chosen) => {
    setChosen(scheme);
    TLThemeManager.setCustomColorScheme(scheme).catch(() => {});
  };
  return (
    <ScrollScreen title={t('dark_mode.title')}>
      <CommonSettingItemSwitch
        title={t('dark_mode.follow_system')}
        desc={t('dark_mode.follow_system_desc')}
        value={followsSystem}
        onChange={toggle}
      />
      {!followsSystem && (
        <>
          <SectionTitleRow title={t('dark_mode.manual_select')} />
          {schemes.map(([scheme, title]) => (
            <TLOptionItem
              key={scheme}
              title={t(title)}
              rightIcon={scheme === chosen ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon}
              onPress={() => choose(scheme)}
            />
          ))}
        </>
      )}
    </ScrollScreen>
  );
}
