import {Pressable, StatusBar, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useRole, useRoleName} from '@/core/state/TLRoleService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {NAVIGATION_BAR_HEIGHT} from '@/ui/bars/TLNavigationBar';
import {EditIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {AvatarButton} from './AvatarButton';

/** Who is logged in: their picture, their name and the role that is active. */
export function TLMyScreenHeader() {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {top, left, right} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const name = LoginDataServiceUtils.getStafferName();
  const roleName = useRoleName(useRole());
  const side = {width: NAVIGATION_BAR_HEIGHT, height: NAVIGATION_BAR_HEIGHT};
  return (
    <View
      style={{
        paddingTop: top + DEFAULT_MARGIN,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: colors.NavigationBarBackgroundColor,
      }}
    >
      <StatusBar barStyle="light-content" />
      <View style={{flexDirection: 'row', justifyContent: 'space-between'}}>
        <View style={side} />
        <AvatarButton borderRadius={NAVIGATION_BAR_HEIGHT / 2} />
        <Pressable
          role="button"
          accessibilityLabel={t('my_screen_header.edit_user')}
          onPress={() => navigation.navigate('EditUser')}
          style={({pressed}) => ({
            ...side,
            alignItems: 'center',
            justifyContent: 'center',
            opacity: pressed ? 0.5 : 1,
          })}
        >
          <EditIcon size={fontSizes.xl} color={colors.NavigationBarTintColor} />
        </Pressable>
      </View>
      <Text
        numberOfLines={1}
        style={{
          margin: DEFAULT_MARGIN,
          textAlign: 'center',
          fontSize: fontSizes.sm,
          color: colors.NavigationBarTintColor,
        }}
      >
        {name && roleName ? `${name}(${roleName})` : name || roleName}
      </Text>
    </View>
  );
}
