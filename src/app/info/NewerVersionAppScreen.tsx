import {Platform, Text, useWindowDimensions, View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useBackPress} from '@/core/navigation/useBackPress';
import {settings} from '@/core/settings';
import {leaveLogin} from '@/core/state/logout';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {UpdateIcon} from '@/ui/icons/AppIcons';
import {openLink} from '@/ui/modals/openLink';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {BlankScreen} from '../expiry/BlankScreen';
import type {AfterLoginRoutes} from './routes';

/** Stops the user until they have updated the app. The only other way on is to log out. */
export function NewerVersionAppScreen({route}: ScreenProps<AfterLoginRoutes, 'NewerVersionApp'>) {
  const {versionCode, apkUrl} = route.params.data;
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const sides = useWiderSides();
  const {width} = useWindowDimensions();
  useBackPress(true, leaveLogin);
  return (
    <BlankScreen>
      <View style={{width: '100%', paddingHorizontal: sides, gap: DEFAULT_MARGIN}}>
        <View style={{alignItems: 'center', gap: DEFAULT_MARGIN, marginBottom: Math.floor(width / 10)}}>
          <UpdateIcon size={Math.floor((width - 2 * sides) / 4)} color={colors.LabelColor} />
          <Text role="heading" style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}>
            {t('newer_version_app.new_version_detected', {version: versionCode})}
          </Text>
          <Text style={{fontSize: fontSizes.sm, textAlign: 'center', color: colors.SecondaryLabelColor}}>
            {t('newer_version_app.update_required')}
          </Text>
        </View>
        <TLButtonSubtle
          title={t('newer_version_app.update_app')}
          containerStyle={{minHeight: TOUCH_TARGET}}
          onPress={() => openLink(Platform.OS === 'ios' ? settings.appStoreURL : apkUrl)}
        />
        <TLButtonOutline
          colorScheme="muted"
          title={t('newer_version_app.logout')}
          containerStyle={{minHeight: TOUCH_TARGET}}
          onPress={leaveLogin}
        />
      </View>
    </BlankScreen>
  );
}
