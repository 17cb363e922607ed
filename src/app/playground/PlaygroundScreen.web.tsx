/*
 * Draws either a list of section names or a single section, depending on a name held in state. The
 * name is first read from the hash of the address, and opening a section or going back writes it
 * there again, so a reload keeps the place. Below the names, two rows switch the language and the
 * colours.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useLanguage} from '@/i18n/Localization';
import {changeLanguage} from '@/i18n/LocalizationSetup';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {TLThemeManager} from '@/ui/theme/TLThemeManager';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import {sections} from './sections';

/**
 * Shows the parts that screens are made of, each in its states, to try them by hand. Open "…/#Playground" after a
 * login; "…/#Playground/Buttons" begins with one section.
 */
export function PlaygroundScreen() {
  // `#Playground/Buttons` splits into `#Playground` and `Buttons`. Without a slash there is no
  // second part, and the empty name stands for the contents.
  const [name, setName] = useState(() => location.hash.split('/')[1] ?? '');
  const open = (section: string) => {
    // This adds no entry to the browser's history and fires no `hashchange`, so the state has to
    // be set as well.
    history.replaceState(null, '', `#Playground/${section}`);
    setName(section);
  };
  // The empty name has no entry, so the contents are shown and the bar gets no handler for going
  // back.
  const show = sections[name];
  return (
    <TLScreen
      bar={
        <TLNavigationBar
          title={show ? `Playground: ${name}` : 'Playground'}
          onPressBackButton={show && (() => open(''))}
        />
      }
    >
      <ScrollView key={name} contentContainerStyle={show && {padding: DEFAULT_MARGIN}}>
        {show ? show() : <Contents onOpen={open} />}
      </ScrollView>
    </TLScreen>
  );
}

function Contents({onOpen}: {onOpen: (section: string) => void}) {
  const isDark = useAppTheme().colorScheme === 'dark';
  const isChinese = useLanguage() === 'zh-CN';
  const switchColors = async () => {
    // The opposite scheme is set before following the system is switched off, and each step is
    // awaited.
    await TLThemeManager.setCustomColorScheme(isDark ? 'light' : 'dark');
    await TLThemeManager.setIsFollowSystemColorScheme(false);
  };
  return (
    <>
      {Object.keys(sections).map((section) => (
        <TLOptionItem
          key={section}
          title={section}
          rightIcon={TLOptionItemRightIcon}
          onPress={() => onOpen(section)}
        />
      ))}
      <View style={{marginTop: DEFAULT_MARGIN}}>
        <TLOptionItem
          title="Language"
          desc={isChinese ? '中文' : 'English'}
          onPress={() => void changeLanguage(isChinese ? 'en-US' : 'zh-CN')}
        />
        <TLOptionItem title="Colours" desc={isDark ? 'Dark' : 'Light'} onPress={() => void switchColors()} />
      </View>
    </>
  );
}
