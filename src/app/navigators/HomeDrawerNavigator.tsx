import {createDrawerNavigator} from '@react-navigation/drawer';
import {AppHomeScreen} from '@/home/start/AppHomeScreen';
import {Later} from '@/ui/Later';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useCheckAndUpdatePermission, useCheckAndUpdateSystemConfig} from '../expiry/foregroundChecks';
import {useCheckForUpdates} from '../info/useCheckForUpdates';
import {CustomDrawerContent} from './CustomDrawerContent';

const Drawer = createDrawerNavigator();

/** The home screen with the drawer that switches the user's role. */
export function HomeDrawerNavigator() {
  const {colors} = useAppTheme();
  return (
    <Drawer.Navigator
      drawerContent={({navigation}) => (
        <Later>
          <CustomDrawerContent navigation={navigation} />
        </Later>
      )}
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        drawerStyle: {backgroundColor: colors.NavigationBarBackgroundColor},
      }}
    >
      <Drawer.Screen name="Index" component={CheckedHomeScreen} />
    </Drawer.Navigator>
  );
}

/** While the home screen lives, the user's rights and the company's settings are kept up to date. */
function CheckedHomeScreen() {
  useCheckAndUpdatePermission();
  useCheckAndUpdateSystemConfig();
  useCheckForUpdates();
  return <AppHomeScreen />;
}
