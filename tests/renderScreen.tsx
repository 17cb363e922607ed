import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {render, screen, userEvent} from '@testing-library/react-native';
import type {ComponentType, ReactNode} from 'react';
import {Text} from 'react-native';
import type {Route} from '@/core/navigation/routes';
import {QueryCache} from '@/core/query/QueryCache';

const Stack = createNativeStackNavigator();

/** Shows something as the first screen of an app that has the given routes. */
export function renderScreen(content: ReactNode, routes: Route[] = []) {
  return render(
    <QueryCache>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Test">{() => content}</Stack.Screen>
          {routes.map(({name, getComponent}) => (
            <Stack.Screen key={name} name={name} getComponent={getComponent as () => ComponentType} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </QueryCache>,
  );
}

/** Any screen over another one. */
export function CoveringScreen() {
  const navigation = useNavigation();
  return (
    <Text role="button" onPress={() => navigation.goBack()}>
      Back
    </Text>
  );
}

type Role = 'button' | 'checkbox' | 'radio' | 'tab';

/** Presses what has this role and a name that begins so, on the screen in front. */
export async function press(role: Role, name: string) {
  const found = await screen.findAllByRole(role, {name: new RegExp(`^${name}`)});
  await userEvent.press(found.at(-1)!);
}
