import {useEffect, useState} from 'react';
import {Linking, Pressable, Text, useWindowDimensions, View} from 'react-native';
import {getStaticImagePath} from '@/core/files/getStaticImagePath';
import {TLFileManager} from '@/core/files/TLFileManager';
import {settings} from '@/core/settings';
import {DEFAULT_MARGIN, DEFAULT_SPACE, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLImage} from '@/ui/images/TLImage';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {askToOpenLink} from '@/ui/modals/openLink';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useAlbumPermission} from '../photos/useAlbumPermission';

/** How to reach those who make the app. */
export function CustomerServiceScreen() {
  const {t} = useTranslation('screens');
  const overlay = useLoadingModal();
  const {whenAllowed, sheet} = useAlbumPermission(overlay, {
    fail: t('customer_service.save_fail'),
    title: t('customer_service.permission.title'),
    desc: t('customer_service.permission.desc'),
  });
  const save = (path: string) =>
    whenAllowed(() =>
      runWithOverlay(overlay, {
        success: t('customer_service.save_success'),
        fail: t('customer_service.save_fail'),
        run: () => TLFileManager.savePhotoToLocalAlbum(path),
      }),
    );
  const call = () =>
    Linking.openURL(`tel:${settings.servicePhone}`).catch((error) =>
      overlay.showFail(t('customer_service.service_phone'), error),
    );
  const openWebsite = () => {
    const title = t('customer_service.official_website');
    askToOpenLink(overlay, settings.officialWebsiteURL, title, t('customer_service.browser_prompt'));
  };
  return (
    <ScrollScreen title={t('customer_service.title')} overlay={overlay}>
      <ServiceCode onSave={save} />
      <TLOptionItem
        title={t('customer_service.service_phone')}
        desc={settings.servicePhone}
        rightIcon={TLOptionItemRightIcon}
        onPress={() => void call()}
      />
      <TLOptionItem
        title={t('customer_service.official_website')}
        desc={settings.officialWebsite}
        rightIcon={TLOptionItemRightIcon}
        onPress={openWebsite}
      />
      {sheet}
    </ScrollScreen>
  );
}

/** The code that adds the service to the user's contacts. A press saves it. */
function ServiceCode({onSave}: {onSave: (path: string) => void}) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const side = Math.floor(Math.min(useWindowDimensions().width, MAX_CONTENT_WIDTH) / 2);
  const path = useServiceCodePath();
  return (
    <View
      style={{
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        paddingVertical: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <Pressable
        role="button"
        accessibilityLabel={t('customer_service.tap_to_save')}
        disabled={!path}
        onPress={() => path && onSave(path)}
        style={({pressed}) => ({width: side, height: side, opacity: pressed ? 0.5 : 1})}
      >
        {path && <TLImage source={{uri: path}} style={{width: side, height: side}} />}
      </Pressable>
      <Text style={{fontSize: fontSizes.md, textAlign: 'center', color: colors.LabelColor}}>
        {t('customer_service.scan_qrcode')}
      </Text>
      <Text style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
        {t('customer_service.tap_to_save')}
      </Text>
      <TLSeparatorLine />
    </View>
  );
}

/** The album takes files only, so the packaged picture is copied. The copy goes with the screen. */
function useServiceCodePath() {
  const [path, setPath] = useState<string>();
  useEffect(() => {
    const copy = getStaticImagePath('customer_service_qrcode.jpg');
    copy.then(setPath, () => {});
    return () => void copy.then(TLFileManager.deleteLocalFile).catch(() => {});
  }, []);
  return path;
}
