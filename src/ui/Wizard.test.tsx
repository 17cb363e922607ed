import {NavigationContainer} from '@react-navigation/native';
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Button} from 'react-native';
import {Wizard} from './Wizard';

type Step = 'loading' | 'type' | 'party' | 'confirm';
type Actions = {next: (step?: Step) => void; finish: () => void};

/** Gives the actions of every view that was drawn, latest last. */
function open(initialStep: Step = 'type') {
  const drawn: Actions[] = [];
  const view = (actions: Actions) => {
    drawn.push(actions);
    return <Counter />;
  };
  render(
    <NavigationContainer>
      <Wizard
        title="New"
        initialStep={initialStep}
        steps={{
          loading: {view},
          type: {label: 'Type', view},
          party: {label: 'Party', view},
          confirm: {label: 'Confirm', view},
        }}
      />
    </NavigationContainer>,
  );
  return () => drawn.at(-1)!;
}

function Counter() {
  const [count, setCount] = useState(0);
  return <Button title={`Pressed ${count}`} onPress={() => setCount(count + 1)} />;
}

const isAt = (name: string) => screen.queryByRole('tab', {name, selected: true}) !== null;

test('a double tap goes on by one step; what comes late from an earlier visit of a step moves nothing', async () => {
  const latest = open();
  const first = latest();
  act(() => {
    first.next();
    first.next();
  });
  expect(isAt('Party')).toBe(true);
  await userEvent.press(screen.getByRole('tab', {name: 'Type'}));
  act(() => first.next());
  expect(isAt('Type')).toBe(true);
  act(() => latest().next('confirm'));
  expect(isAt('Confirm')).toBe(true);
});

test('a step without a label stands outside the bar; the next one of the bar follows it', () => {
  const latest = open('loading');
  expect(screen.queryByRole('tab', {selected: true})).toBeNull();
  act(() => latest().next());
  expect(isAt('Type')).toBe(true);
});

test('the view of the last step outlives the bar, that of a step left does not', async () => {
  const latest = open();
  await userEvent.press(screen.getByRole('button', {name: 'Pressed 0'}));
  act(() => latest().next());
  await userEvent.press(screen.getByRole('button', {name: 'Pressed 0'}));
  act(() => latest().finish());
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.getByRole('button', {name: 'Pressed 1'})).toBeVisible();
});
