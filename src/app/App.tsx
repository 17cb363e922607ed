import {NavigationContainer} from '@react-navigation/native';
import {QueryClientProvider} from '@tanstack/react-query';
import {hide as hideSplashScreen} from 'expo-splash-screen';
import {useEffect, useState, type ReactNode} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {createQueryCacheClient} from '@/core/query/createQueryCacheClient';
import {useLoginStatus, type LoginStatus} from '@/core/state/TLLoginStatusService';
import {KeyboardProvider} from '@/forms/KeyboardArea';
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

/** What the app shows by the state of the login. A change drops the whole tree with its screens. */
const trees: Record<LoginStatus, () => ReactNode> = {
  login: () => <AppStackNavigator />,
  logout: () => <LoginStackNavigator />,
  invalidToken: () => <RefreshTokenScreen />,
  offline: () => <OfflineScreen />,
};

export function App() {
  useAppStartUp();
  const status = useLoginStatus();
  const theme = useNavigationTheme();
  const [client] = useState(createQueryCacheClient);
  useEffect(() => {
    if (status) hideSplashScreen(); // the first screen is drawn
  }, [status]);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <NavigationContainer theme={theme}>
        <QueryClientProvider client={client}>
          <TLThemeProvider>
            <KeyboardProvider>
              <TLToastProvider>{status && trees[status]()}</TLToastProvider>
            </KeyboardProvider>
          </TLThemeProvider>
        </QueryClientProvider>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}
