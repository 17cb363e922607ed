import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {ScrollView, Text} from 'react-native';
import {TLNavigationBarSegmented} from './TLNavigationBarSegmented';
import {TLNavigationBarSteps} from './TLNavigationBarSteps';
import {TLStepInfoView} from './TLStepInfoView';

beforeEach(() => jest.useFakeTimers());

const steps = ['Customer', 'Items', 'Confirm'];

test.each([
  ['the current step and those before it can be pressed', {step: 'Items'}, ['Customer', 'Items'], 'Items'],
  [
    'so can a later one that was kept',
    {step: 'Customer', keptSteps: ['Confirm']},
    ['Customer', 'Confirm'],
    'Customer',
  ],
  ['no step is reached when the current one is unknown', {step: 'Payment'}, [], undefined],
  ['a finished task has no way back', {step: 'Items', isFinished: true}, [], undefined],
])('%s', async (_, state, pressable, selected) => {
  const onPressStep = jest.fn();
  render(<TLStepInfoView steps={steps} {...state} onPressStep={onPressStep} />);
  for (const step of steps) await userEvent.press(screen.getByRole('tab', {name: step}));
  expect(onPressStep.mock.calls.flat()).toEqual(pressable);
  expect(steps.filter((name) => screen.queryByRole('tab', {name, selected: true}))).toEqual(
    selected ? [selected] : [],
  );
});

test('the current step moves to the middle', () => {
  const layout = (x: number, width: number) => ({nativeEvent: {layout: {x, y: 0, width, height: 44}}});
  render(<TLStepInfoView steps={steps} step="Confirm" />);
  const row = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(row.instance as ScrollView, 'scrollTo');
  fireEvent(row, 'layout', layout(0, 300));
  steps.forEach((name, index) =>
    fireEvent(screen.getByRole('tab', {name}), 'layout', layout(index * 200, 180)),
  );
  act(() => jest.runAllTimers());
  screen.rerender(<TLStepInfoView steps={steps} step="Items" />);
  act(() => jest.runAllTimers());
  expect(scrollTo.mock.calls).toEqual([[{x: 340}], [{x: 140}]]);
});

test('a press on another segment tells its index, one on the selected segment nothing', async () => {
  const onChangedIndex = jest.fn();
  render(
    <NavigationContainer>
      <TLNavigationBarSegmented values={['All', 'Open']} selectedIndex={0} onChangedIndex={onChangedIndex} />
    </NavigationContainer>,
  );
  await userEvent.press(screen.getByRole('radio', {name: 'All'}));
  await userEvent.press(screen.getByRole('radio', {name: 'Open'}));
  expect(onChangedIndex.mock.calls).toEqual([[1]]);
});

test('a modal screen is closed by its cross; the first screen has nothing to go back to', async () => {
  const Stack = createNativeStackNavigator<{List: undefined; Create: undefined}>();
  const navigation = createNavigationContainerRef<{List: undefined; Create: undefined}>();
  const bar = (screenPresentation: 'card' | 'modal') => () => (
    <>
      <TLNavigationBarSteps steps={steps} step="Items" screenPresentation={screenPresentation} />
      <Text>{screenPresentation}</Text>
    </>
  );
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="List">{bar('card')}</Stack.Screen>
        <Stack.Screen name="Create">{bar('modal')}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Create'));
  await userEvent.press(screen.getByRole('button', {name: 'Close'}));
  expect(navigation.getCurrentRoute()?.name).toBe('List');
  await userEvent.press(screen.getByRole('button', {name: 'Back'}));
  expect(navigation.getCurrentRoute()?.name).toBe('List');
});
