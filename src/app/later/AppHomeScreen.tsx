import {DrawerActions, useNavigation} from '@react-navigation/native';
import {View} from 'react-native';
import {useRole, useRoleName} from '@/core/state/TLRoleService';
import {TLNavigationBar, TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {FormatListBulletedIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {LaterNote} from './LaterScreen';

/** Stands for the home screen until it is built: names the active role and opens the drawer of roles. */
export function AppHomeScreen() {
  const {colors, fontSizes} = useAppTheme();
  const navigation = useNavigation();
  const roleName = useRoleName(useRole());
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar
        title={roleName}
        renderBarLeftItems={() => (
          <TLNavigationBarButtonContainer
            showBackground={false}
            accessibilityLabel={roleName}
            onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
          >
            <FormatListBulletedIcon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
          </TLNavigationBarButtonContainer>
        )}
      />
      <LaterNote />
    </View>
  );
}
