import {useState, type ComponentType} from 'react';
import {Pressable, StatusBar, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {NumberRef} from '@/core/files/NumberRef';
import {TLFileManager} from '@/core/files/TLFileManager';
import type {ScreenProps} from '@/core/navigation/routes';
import {TLZIndex} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {NAVIGATION_BAR_HEIGHT} from '@/ui/bars/TLNavigationBar';
import {CloseIcon, SaveIcon} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {PhotoGallery} from './PhotoGallery';
import type {PhotoRoutes} from './routes';
import {useAlbumPermission} from './useAlbumPermission';

export type PhotoBrowserScreenParams = {
  /** Addresses on the server, or of files on the phone. */
  photos: string[];
  initialIndex?: number;
  /** Leaves out all ways to save. */
  preventDownload?: boolean;
};

/** Shows pictures in full size, and saves them to the phone's album. */
export function PhotoBrowserScreen({navigation, route}: ScreenProps<PhotoRoutes, 'PhotoBrowser'>) {
  const {photos, initialIndex = 0, preventDownload = false} = route.params;
  const {t} = useTranslation('screens');
  const overlay = useLoadingModal();
  const isCovered = overlay.useContent().visible;
  const [index, setIndex] = useState(initialIndex);
  const {whenAllowed, isExplaining, sheet} = useAlbumPermission(overlay, {
    fail: t('photo_browser.save_failed'),
    title: t('photo_browser.permission.storage_required'),
    desc: t('photo_browser.permission.storage_purpose'),
  });

  const save = () =>
    whenAllowed(() => {
      const jobId = new NumberRef(-1);
      runWithOverlay(overlay, {
        loading: t('photo_browser.saving'),
        canceler: () => TLFileManager.stopDownload(jobId.getValue()),
        success: t('photo_browser.save_success'),
        fail: t('photo_browser.save_failed'),
        run: () => TLFileManager.downloadPhotoToLocalAlbum(photos[index] ?? '', jobId),
      });
    });
  /** Only once: a photo pulled away while the cross is pressed would close the screen below, too. */
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const askToSave = () =>
    overlay.showDialog(t('photo_browser.save_current_photo'), t('photo_browser.save_to_album'), () =>
      overlay.dismiss(save),
    );

  return (
    <View style={{flex: 1, backgroundColor: 'black'}}>
      <StatusBar barStyle="light-content" />
      <TopBar
        counter={photos.length > 1 ? `${index + 1}/${photos.length}` : ''}
        onSave={preventDownload ? undefined : save}
        onClose={close}
      />
      {!isCovered && !isExplaining && (
        <PhotoGallery
          photos={photos}
          index={index}
          onChangeIndex={setIndex}
          onClose={close}
          onLongPress={preventDownload ? undefined : askToSave}
        />
      )}
      {sheet}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

type TopBarProps = {counter: string; onSave?: () => void; onClose: () => void};

/** Lies over the pictures. */
function TopBar({counter, onSave, onClose}: TopBarProps) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const {top, left, right} = useSafeAreaInsets();
  return (
    <View
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        flexDirection: 'row',
        alignItems: 'center',
        height: NAVIGATION_BAR_HEIGHT + top,
        paddingTop: top,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: '#00000066', // most photos of papers are white
        zIndex: TLZIndex.NavigationBar,
      }}
    >
      <BarButton Icon={SaveIcon} label={t('screens:common.save')} onPress={onSave} />
      <Text style={{flex: 1, textAlign: 'center', fontSize: fontSizes.md, color: 'white'}}>{counter}</Text>
      <BarButton Icon={CloseIcon} label={t('navigation_bar.close')} onPress={onClose} />
    </View>
  );
}

type BarButtonProps = {Icon: ComponentType<IconProps>; label: string; onPress?: () => void};

/** Without something to do it leaves its place empty. */
function BarButton({Icon, label, onPress}: BarButtonProps) {
  const {fontSizes} = useAppTheme();
  return (
    <View style={{width: '15%', height: '100%'}}>
      {onPress && (
        <Pressable
          role="button"
          accessibilityLabel={label}
          onPress={onPress}
          style={({pressed}) => ({
            flex: 1,
            alignItems: 'center',
            justifyContent: 'center',
            opacity: pressed ? 0.5 : 1,
          })}
        >
          <Icon size={fontSizes['2xl']} color="white" />
        </Pressable>
      )}
    </View>
  );
}
