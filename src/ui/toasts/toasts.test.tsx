import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render, screen} from '@testing-library/react-native';
import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {ToastHost} from './ToastHost';
import {TLToastProvider} from './TLToastProvider';
import {useToast, type ToastController} from './useToast';

const Stack = createNativeStackNavigator<{List: undefined; Detail: undefined}>();
let toast: ToastController;
let removeRow: () => void;

function Row() {
  const controller = useToast();
  useEffect(() => {
    toast = controller;
  }, [controller]);
  return <Text>row</Text>;
}

function List() {
  const [hasRow, setHasRow] = useState(true);
  useEffect(() => {
    removeRow = () => setHasRow(false);
  }, []);
  return hasRow && <Row />;
}

function openApp(inModalWindow?: boolean) {
  const navigation = createNavigationContainerRef<{List: undefined; Detail: undefined}>();
  render(
    <NavigationContainer ref={navigation}>
      <TLToastProvider>
        <Stack.Navigator>
          <Stack.Screen name="List" component={List} />
          <Stack.Screen name="Detail" component={Row} />
        </Stack.Navigator>
        {inModalWindow && <ToastHost />}
      </TLToastProvider>
    </NavigationContainer>,
  );
  return navigation;
}

const shown = () => screen.queryAllByRole('alert').length;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  pass(10_000);
  jest.useRealTimers();
});

test.each([
  ['a notice', () => toast.show({message: 'text'}), 1500],
  ['a success', () => toast.showSuccess('text'), 2000],
  ['a success with a time of its own', () => toast.showSuccess('text', 5000), 5000],
  ['a caught error', () => toast.showError(new Error('text')), 3000],
])('%s shows for its time', (_, show, duration) => {
  openApp();
  act(show);
  pass(duration - 1);
  expect(screen.getByText(/text$/)).toBeOnTheScreen();
  pass(1);
  expect(shown()).toBe(0);
});

test('the same message again stays one toast, for its full time', () => {
  openApp();
  act(() => toast.show({message: 'Copied'}));
  pass(1000);
  act(() => toast.show({message: 'Copied'}));
  pass(1000);
  expect(shown()).toBe(1);
});

test('all toasts go with the screen that raised them, not with a part of it', () => {
  const navigation = openApp();
  const raiseTwo = () =>
    act(() => {
      toast.show({message: 'Copied'});
      toast.showError('No answer');
    });
  raiseTwo();
  act(() => navigation.navigate('Detail'));
  expect(shown()).toBe(0);
  raiseTwo();
  act(() => navigation.goBack());
  expect(shown()).toBe(0);
  raiseTwo();
  act(() => removeRow());
  expect(screen.queryByText('row')).toBeNull();
  expect(shown()).toBe(2);
});

test('a toast shows once while a modal window is open', () => {
  openApp(true);
  act(() => toast.showSuccess('Copied'));
  expect(shown()).toBe(1);
});
