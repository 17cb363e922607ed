import {useBottomTabBarHeight} from '@react-navigation/bottom-tabs';
import {
  DrawerContentScrollView,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import {memo} from 'react';
import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Role} from '@/core/state/LoginData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLRoleService, useRole, useRoleName} from '@/core/state/TLRoleService';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {AvatarButton} from '@/home/my/AvatarButton';
import {RoleServiceUtils} from '@/modules/RoleServiceUtils';
import {NAVIGATION_BAR_HEIGHT} from '@/ui/bars/TLNavigationBar';
import {FittingText} from '@/ui/FittingText';
import {RightIcon} from '@/ui/icons/AppIcons';
import {RoleIcon} from '@/ui/icons/RoleIcon';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const USER_BLOCK_HEIGHT = NAVIGATION_BAR_HEIGHT + 2 * DEFAULT_MARGIN;

/** The user and the roles among which they can switch. All roles fit on the screen while they can. */
export const CustomDrawerContent = memo(function CustomDrawerContent({
  navigation,
}: Pick<DrawerContentComponentProps, 'navigation'>) {
  const {colors, fontSizes} = useAppTheme();
  const {height} = useWindowDimensions();
  const {top} = useSafeAreaInsets();
  const tabBarHeight = useBottomTabBarHeight();
  const isClosed = useDrawerStatus() === 'closed';
  const activeRole = useRole();
  const {allRoles} = TLRoleService;
  const roomForRoles = height - top - USER_BLOCK_HEIGHT - NAVIGATION_BAR_HEIGHT - tabBarHeight;
  const rowHeight = Math.min(Math.floor(roomForRoles / allRoles.length), fontSizes.md + 3 * DEFAULT_MARGIN);
  return (
    <DrawerContentScrollView
      aria-hidden={isClosed} // it waits beside the screen
      style={{backgroundColor: colors.NavigationBarBackgroundColor}}
      contentContainerStyle={{paddingStart: 0, paddingEnd: 0}}
    >
      <UserInfo />
      {allRoles.map((role) => (
        <CustomDrawerItem
          key={role.code}
          role={role}
          focused={role.code === activeRole?.code}
          height={rowHeight}
          onPress={() => {
            navigation.closeDrawer();
            RoleServiceUtils.switchRole(role).catch(() => {}); // the screens show whatever state it reached
          }}
        />
      ))}
    </DrawerContentScrollView>
  );
});

function UserInfo() {
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const editUser = () => navigation.navigate('EditUser');
  const name = LoginDataServiceUtils.getStafferName();
  return (
    <View style={{flexDirection: 'row', padding: DEFAULT_MARGIN, gap: DEFAULT_MARGIN}}>
      <AvatarButton borderRadius={BORDER_RADIUS_SM} />
      <Pressable
        role="button"
        onPress={editUser}
        style={({pressed}) => ({flex: 1, gap: 4, justifyContent: 'center', opacity: pressed ? 0.5 : 1})}
      >
        <View style={{flexDirection: 'row', alignItems: 'center', gap: 4}}>
          <Text
            numberOfLines={1}
            style={{
              flexShrink: 1,
              fontWeight: 'bold',
              fontSize: fontSizes.lg,
              color: colors.NavigationBarTintColor,
            }}
          >
            {name}
          </Text>
          <RightIcon size={fontSizes.xs} color={colors.NavigationBarTintColor} />
        </View>
        <Text numberOfLines={1} style={{fontSize: fontSizes.sm, color: colors.NavigationBarSecondTintColor}}>
          {LoginDataServiceUtils.getEnterpriseName()}
        </Text>
      </Pressable>
    </View>
  );
}

type DrawerItemProps = {role: Role; focused: boolean; height: number; onPress: () => void};

function CustomDrawerItem({role, focused, height, onPress}: DrawerItemProps) {
  const {colors, fontSizes} = useAppTheme();
  const name = useRoleName(role);
  const color = focused ? colors.NavigationBarTintColor : colors.NavigationBarSecondTintColor;
  return (
    <Pressable
      role="menuitem"
      aria-selected={focused}
      onPress={onPress}
      style={({pressed}) => ({
        height,
        justifyContent: 'center',
        marginHorizontal: DEFAULT_MARGIN,
        paddingHorizontal: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: focused ? colors.SystemFillColor : undefined,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <FittingText style={{fontSize: fontSizes.md, color}}>
        <RoleIcon roleCode={role.code} color={color} /> {name}
      </FittingText>
    </Pressable>
  );
}
