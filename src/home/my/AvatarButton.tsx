import {Pressable} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useAvatarUrl} from '@/core/state/UserAvatarService';
import {useTranslation} from '@/i18n/useTranslation';
import defaultAvatar from '@/assets/images/avatar.png';
import {NAVIGATION_BAR_HEIGHT} from '@/ui/bars/TLNavigationBar';
import {TLImage} from '@/ui/images/TLImage';

/** The user's picture. A press shows it in full size, or lets them choose one while they have none. */
export function AvatarButton({borderRadius}: {borderRadius: number}) {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const {avatarUrl} = useAvatarUrl();
  const open = () => {
    if (avatarUrl) navigation.navigate('PhotoBrowser', {photos: [avatarUrl]});
    else navigation.navigate('EditUser');
  };
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('edit_user.avatar')}
      onPress={open}
      style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
    >
      <TLImage
        source={avatarUrl ? {uri: avatarUrl} : defaultAvatar}
        resizeMode="cover"
        style={{width: NAVIGATION_BAR_HEIGHT, height: NAVIGATION_BAR_HEIGHT, borderRadius}}
      />
    </Pressable>
  );
}
