import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {settings} from '@/core/settings';
import {stored} from '@/core/state/stored';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, wrappingRow} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButton} from '@/ui/buttons/TLButton';
import {NewBoxIcon} from '@/ui/icons/AppIcons';
import {askToOpenLink} from '@/ui/modals/openLink';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Tips of a later version are told again to those who have dismissed these. */
const TIPS_VERSION = '1.4.1';

/** Whether this phone's user still wants to hear of the new features. Other accounts on it are told no more either. */
export function useHasNewVersionTips() {
  const [hasNewVersion, setHasNewVersion] = useState(false);
  useEffect(() => {
    stored.newVersionTips.get(TIPS_VERSION).then(
      (answer) => setHasNewVersion(answer === undefined),
      () => {}, // rather no tips than tips that come back
    );
  }, []);
  const ignoreNewVersionTips = () =>
    stored.newVersionTips.set('ignore', TIPS_VERSION).then(
      () => setHasNewVersion(false),
      () => {},
    );
  return {hasNewVersion, ignoreNewVersionTips};
}

/** Tells what is new in the app, until the user has seen enough of it. */
export function NewVersionTipsView() {
  const {hasNewVersion, ignoreNewVersionTips} = useHasNewVersionTips();
  const {t} = useTranslation('components');
  const {colors, fontSizes, colorScheme} = useAppTheme();
  const overlay = useLoadingModal();
  if (!hasNewVersion) return null;

  const {primary} = colors.base;
  const openPage = () => {
    const title = t('new_version_tips.dialog.title');
    askToOpenLink(overlay, settings.newFeaturesURL, title, t('new_version_tips.dialog.message'));
  };
  return (
    <LinearGradient
      colors={colorScheme === 'dark' ? [primary[800], primary[900]] : [primary[600], primary[800]]}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={{
        ...wrappingRow,
        marginTop: DEFAULT_MARGIN,
        paddingRight: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        boxShadow: '0 2px 6px #00000026',
      }}
    >
      {/* The button stands beside what can be pressed, not in it: a screen reader couldn't reach it there. */}
      <Pressable
        role="button"
        onPress={openPage}
        style={({pressed}) => ({
          flex: 1,
          minWidth: '55%', // a large button goes below
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_MARGIN,
          padding: DEFAULT_MARGIN,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <View style={{padding: 4, borderRadius: BORDER_RADIUS_SM, backgroundColor: '#ffffff33'}}>
          <NewBoxIcon size={fontSizes['2xl']} color="white" />
        </View>
        <View style={{flex: 1, gap: 2}}>
          <Text style={{fontSize: fontSizes.md, fontWeight: '600', color: 'white'}}>
            {t('new_version_tips.title')}
          </Text>
          <Text style={{fontSize: fontSizes.xs, color: '#ffffffcc'}}>{t('new_version_tips.subtitle')}</Text>
        </View>
      </Pressable>
      <TLButton
        title={t('new_version_tips.ignore_button')}
        titleStyle={{fontSize: fontSizes.xs, color: 'white'}}
        containerStyle={{
          marginVertical: DEFAULT_MARGIN,
          padding: DEFAULT_SPACE,
          backgroundColor: '#ffffff33',
        }}
        onPress={() => void ignoreNewVersionTips()}
      />
      <TLLoadingModal controller={overlay} />
    </LinearGradient>
  );
}
