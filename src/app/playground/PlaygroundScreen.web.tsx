import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {changeLanguage} from '@/i18n/LocalizationSetup';
import {useLanguage} from '@/i18n/Localization';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {sections} from './sections';

const sectionOfAddress = () => location.hash.split('/')[1];

/**
 * Shows the parts that screens are made of, each in its states, to try them by hand. Open "…/#Playground" after a
 * login; "…/#Playground/Buttons" begins with one section.
 */
export function PlaygroundScreen() {
  const {colors} = useAppTheme();
  const language = useLanguage();
  const [name = 'Buttons', setName] = useState(sectionOfAddress);
  const open = (section: string) => {
    history.replaceState(null, '', `#Playground/${section}`);
    setName(section);
  };
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={`Playground: ${name}`} />
      <ScrollView contentContainerStyle={{padding: DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_SPACE}}>
          {Object.keys(sections).map((section) => {
            const Button = section === name ? TLButtonSolid : TLButtonOutline;
            return <Button key={section} size="sm" title={section} onPress={() => open(section)} />;
          })}
          <TLButtonOutline
            size="sm"
            colorScheme="muted"
            title={language}
            onPress={() => void changeLanguage(language === 'zh-CN' ? 'en-US' : 'zh-CN')}
          />
        </View>
        {sections[name]?.()}
      </ScrollView>
    </View>
  );
}
