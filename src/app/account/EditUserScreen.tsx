import {useState, type ReactNode} from 'react';
import {Pressable, Text} from 'react-native';
import type {PickedImage} from '@/core/files/ImageCropPickerUtils';
import {uploadFile} from '@/core/files/uploadFile';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useAvatarUrl} from '@/core/state/UserAvatarService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import defaultAvatar from '@/assets/images/avatar.png';
import {TLImagePickerModal} from '@/forms/images/TLImagePickerModal';
import {RightIcon} from '@/ui/icons/AppIcons';
import {TLImage} from '@/ui/images/TLImage';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {LoginUtils} from '../login/LoginUtils';

const AVATAR_SIZE = 50;
const ROW_HEIGHT = AVATAR_SIZE + 2 * DEFAULT_MARGIN;

/** The width and height of the picture that the server gets. */
const UPLOAD_SIZE = 210;

/** The user's picture, their password, and the end of their account. */
export function EditUserScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();
  const {avatarUrl, setAvatar} = useAvatarUrl();
  const [isPicking, setIsPicking] = useState(false);
  const [picked, setPicked] = useState<PickedImage>();

  const changeAvatar = ({uri, name, mime = ''}: PickedImage) => {
    const abort = new AbortController();
    runWithOverlay(overlay, {
      loading: t('edit_user.uploading_photo'),
      canceler: () => abort.abort(),
      success: t('edit_user.update_avatar_success'),
      fail: t('edit_user.update_avatar_fail'),
      run: async () => {
        const {filePath} = await uploadFile(uri, name, mime, abort);
        overlay.showLoading(t('edit_user.updating_avatar'));
        const path = `${ServerEndpoints.updateAvatar}/${LoginDataServiceUtils.getStafferId()}`;
        await createHTTPTask(path, {headImage: filePath}, 'get').promise;
        await setAvatar(filePath).catch(() => {}); // the server has it, and tells the next login
      },
    });
  };

  const logoff = () =>
    runWithOverlay(overlay, {
      loading: t('edit_user.logging_off'),
      fail: t('edit_user.logoff_fail'),
      run: () => LoginUtils.logoff(),
    });
  const askToLogoff = () =>
    overlay.showDialog(t('edit_user.logoff_confirm_title'), t('edit_user.logoff_confirm_message'), logoff);

  return (
    <ScrollScreen title={t('edit_user.title')} overlay={overlay}>
      <Row title={t('edit_user.avatar')} onPress={() => setIsPicking(true)}>
        <TLImage
          source={avatarUrl ? {uri: avatarUrl} : defaultAvatar}
          resizeMode="cover"
          style={{width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2}}
        />
      </Row>
      <Row title={t('edit_user.modify_password')} onPress={() => navigation.navigate('ModifyPassword')} />
      <Row title={t('edit_user.logoff')} isDangerous onPress={askToLogoff} />
      <TLImagePickerModal
        visible={isPicking}
        cropping
        croppingWidth={UPLOAD_SIZE}
        croppingHeight={UPLOAD_SIZE}
        onRequestClose={() => setIsPicking(false)}
        onPickedImages={([image]) => setPicked(image)}
        onDismiss={() => {
          if (picked) changeAvatar(picked);
          setPicked(undefined);
        }}
      />
    </ScrollScreen>
  );
}

type RowProps = {title: string; isDangerous?: boolean; onPress: () => void; children?: ReactNode};

function Row({title, isDangerous, onPress, children}: RowProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_MARGIN,
        minHeight: ROW_HEIGHT,
        paddingHorizontal: DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Text
        style={{
          flex: 1,
          fontSize: fontSizes.md,
          color: isDangerous ? colorSchemeToColor('error', 500) : colors.LabelColor,
        }}
      >
        {title}
      </Text>
      {children}
      <RightIcon size={fontSizes.sm} color={colors.PlaceholderTextColor} />
      <TLSeparatorLine />
    </Pressable>
  );
}
