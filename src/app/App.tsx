import {NavigationContainer} from '@react-navigation/native';
import {hide as hideSplashScreen} from 'expo-splash-screen';
import {useEffect, useState} from 'react';
import {InteractionManager, LogBox, Platform, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {documentTitle} from '@/core/navigation/documentTitle';
import {QueryCache} from '@/core/query/QueryCache';
import {useLoginStatus} from '@/core/state/TLLoginStatusService';
import {KeyboardProvider} from '@/forms/KeyboardArea';
import {dropStrayTaps} from '@/ui/dropStrayTaps';
import {setCustomText} from '@/ui/setCustomText';
import {TLThemeProvider} from '@/ui/theme/useAppTheme';
import {useNavigationTheme} from '@/ui/theme/useNavigationTheme';
import {TLToastProvider} from '@/ui/toasts/TLToastProvider';
import {OfflineScreen} from './expiry/OfflineScreen';
import {RefreshTokenScreen} from './expiry/RefreshTokenScreen';
import {AppStackNavigator} from './navigators/AppStackNavigator';
import {LoginStackNavigator} from './navigators/LoginStackNavigator';
import {useAppStartUp} from './start/startUp';

setCustomText();
dropStrayTaps();
// Screens are given functions as parameters. They can't be stored, and none ever is.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
// Otherwise a browser's lists wait for an idle moment before they draw more than their first rows.
if (Platform.OS === 'web') InteractionManager.setDeadline(50);

export function App() {
  useAppStartUp();
  const theme = useNavigationTheme();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <NavigationContainer theme={theme} documentTitle={documentTitle}>
        <TLThemeProvider>
          <TLToastProvider>
            <Screens />
          </TLToastProvider>
        </TLThemeProvider>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

/**
 * What the app shows by the state of the login. Once open, its screens stay until the user is logged out. What they have
 * loaded ends with them: no user finds that of another.
 */
function Screens() {
  const status = useLoginStatus();
  useEffect(() => {
    if (status) hideSplashScreen(); // the first screen is drawn
  }, [status]);
  const [hasOpened, setHasOpened] = useState(false);
  const isOpen = status === 'login' || (status === 'offline' && hasOpened);
  if (isOpen !== hasOpened) setHasOpened(isOpen);
  return (
    <QueryCache key={status === 'logout' ? 'nobody' : 'user'}>
      {isOpen && (
        <View aria-hidden={status === 'offline'} style={{flex: 1}}>
          <KeyboardProvider>
            <AppStackNavigator />
          </KeyboardProvider>
        </View>
      )}
      {status === 'offline' && (
        <View style={StyleSheet.absoluteFill}>
          <OfflineScreen />
        </View>
      )}
      {status === 'invalidToken' && <RefreshTokenScreen />}
      {status === 'logout' && <LoginStackNavigator />}
    </QueryCache>
  );
}
