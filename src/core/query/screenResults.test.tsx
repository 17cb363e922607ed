import {NavigationContainer, useNavigation, useRoute} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {StrictMode} from 'react';
import {Pressable, Text} from 'react-native';
import type {AppNavigation} from '../navigation/routes';
import {createQueryCacheClient} from './createQueryCacheClient';
import {useScreenCallbackData} from './useScreenCallbackData';
import {useScreenResult} from './useScreenResult';

const Stack = createNativeStackNavigator();
const queryKey = ['List', 'Pick', 'customer'];
const received = jest.fn();

function Button({title, onPress}: {title: string; onPress: () => void}) {
  return (
    <Pressable role="button" onPress={onPress}>
      <Text>{title}</Text>
    </Pressable>
  );
}

function List() {
  const {key} = useRoute();
  const navigation = useNavigation<AppNavigation>() as unknown as {push: (name: string) => void};
  useScreenCallbackData(queryKey, (result) => received(key, result));
  return ['List', 'Picker'].map((name) => (
    <Button key={name} title={name} onPress={() => navigation.push(name)} />
  ));
}

function Picker() {
  const handBack = useScreenResult(queryKey);
  return <Button title="Pick" onPress={() => handBack({id: 1})} />;
}

async function press(...titles: string[]) {
  for (const title of titles) {
    const buttons = await screen.findAllByRole('button', {name: title});
    await userEvent.press(buttons.at(-1)!);
  }
}

beforeEach(() => {
  received.mockClear();
  render(
    <StrictMode>
      <QueryClientProvider client={createQueryCacheClient()}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="List" component={List} />
            <Stack.Screen name="Picker" component={Picker} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </StrictMode>,
  );
});

test('a result arrives once, at the screen that the user returns to', async () => {
  await press('List', 'Picker', 'Pick');
  expect(received).toHaveBeenCalledTimes(1);
  const [[upper, result]] = received.mock.calls;
  expect(result).toEqual({id: 1});
  await press('Picker', 'Pick');
  expect(received.mock.calls).toEqual([
    [upper, {id: 1}],
    [upper, {id: 1}],
  ]);
});

test('a double tap closes the screen that answers, not the one that asked', async () => {
  await press('List', 'Picker', 'Pick', 'Picker');
  const button = screen.getByRole('button', {name: 'Pick'});
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  const [[asking], [answered]] = received.mock.calls;
  expect(answered).toBe(asking);
});
