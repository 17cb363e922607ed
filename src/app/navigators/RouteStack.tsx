import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import type {Route} from '@/core/navigation/routes';
import {getFirstScreen} from './firstScreen';
import {ScreenErrorBoundary} from './ScreenErrorBoundary';

const Stack = createNativeStackNavigator();

/** Every screen draws its own navigation bar, and comes in from the right on Android as on iOS. */
const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'ios_from_right',
  // Only a swipe from the edge goes back. From iOS 26 on one anywhere would, too: it would close a form with all that was
  // typed, and could close the photos in place of turning them.
  fullScreenGestureEnabled: false,
};

/** A stack of screens that opens on the first of the given routes, or on the playground if the address names it. */
export function RouteStack({routes}: {routes: Route[]}) {
  const named = routes.find(({name}) => name === getFirstScreen());
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      screenLayout={({children}) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
      initialRouteName={named?.name}
    >
      {routes.map(({name, getComponent, options}) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getComponent as () => ComponentType<object>}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
}
