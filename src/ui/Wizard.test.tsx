import {NavigationContainer} from '@react-navigation/native';
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Button} from 'react-native';
import {Wizard} from './Wizard';

type Step = 'loading' | 'type' | 'party' | 'confirm';
type Actions = {next: (step?: Step) => void; finish: () => void};

/** Gives the actions of a step's view, as it was drawn last. */
function open(initialStep: Step = 'type') {
  const drawn: Partial<Record<Step, Actions>> = {};
  const view = (step: Step) => (actions: Actions) => {
    drawn[step] = actions;
    return <Counter />;
  };
  render(
    <NavigationContainer>
      <Wizard
        title="New"
        initialStep={initialStep}
        steps={{
          loading: {view: view('loading')},
          type: {label: 'Type', view: view('type')},
          party: {label: 'Party', view: view('party')},
          confirm: {label: 'Confirm', view: view('confirm')},
        }}
      />
    </NavigationContainer>,
  );
  return (step: Step) => drawn[step]!;
}

function Counter() {
  const [count, setCount] = useState(0);
  return <Button title={`Pressed ${count}`} onPress={() => setCount(count + 1)} />;
}

const isAt = (name: string) => screen.queryByRole('tab', {name, selected: true}) !== null;
const press = (name: string) => userEvent.press(screen.getByRole('button', {name}));
const goTo = (name: string) => userEvent.press(screen.getByRole('tab', {name}));

test('a double tap goes on by one step; what comes late from an earlier visit of a step moves nothing', async () => {
  const at = open();
  const first = at('type');
  act(() => {
    first.next();
    first.next();
  });
  expect(isAt('Party')).toBe(true);
  await goTo('Type');
  act(() => first.next());
  expect(isAt('Type')).toBe(true);
  act(() => at('type').next('confirm'));
  expect(isAt('Confirm')).toBe(true);
});

test('a step without a label stands outside the bar; the next one of the bar follows it', () => {
  const at = open('loading');
  expect(screen.queryByRole('tab', {selected: true})).toBeNull();
  act(() => at('loading').next());
  expect(isAt('Type')).toBe(true);
});

test('a way back finds each step as it was left; another answer begins those after it anew', async () => {
  const at = open();
  await press('Pressed 0');
  act(() => at('type').next());
  await press('Pressed 0');
  await press('Pressed 1');
  act(() => at('party').next());
  await goTo('Type');
  expect(screen.getByRole('button', {name: 'Pressed 1'})).toBeVisible();
  await goTo('Party');
  expect(screen.getByRole('button', {name: 'Pressed 2'})).toBeVisible();
  await goTo('Type');
  act(() => at('type').next());
  expect(screen.getByRole('button', {name: 'Pressed 0'})).toBeVisible();
  expect(screen.getByRole('tab', {name: 'Confirm'})).toBeDisabled();
});

test('the view of the last step outlives the bar', async () => {
  const at = open('confirm');
  await press('Pressed 0');
  act(() => at('confirm').finish());
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.getByRole('button', {name: 'Pressed 1'})).toBeVisible();
});
