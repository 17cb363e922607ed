import {fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable, Text} from 'react-native';
import {dropStrayTaps} from './dropStrayTaps';
import {TLSwitch} from './inputs/TLSwitch';
import {ModalWindow} from './modals/ModalWindow';

beforeAll(dropStrayTaps);

const controls = {Open: {measure() {}}, Complete: {measure() {}}, beside: {}};
type Name = keyof typeof controls;

function tap(name: Name, timestamp: number, pageX: number) {
  const event = {currentTarget: controls[name], nativeEvent: {pageX, pageY: 100, timestamp}, persist() {}};
  for (const phase of ['Grant', 'Release']) fireEvent(screen.getByText(name), `responder${phase}`, event);
}

/** As a key or a screen reader does. */
function pressWithoutTouch(name: Name) {
  const control = controls[name];
  fireEvent(screen.getByText(name), 'click', {currentTarget: control, target: control, nativeEvent: {}});
}

let time = 0;

test.each<[string, Name, number, number | undefined, boolean]>([
  ['soon after, on what the first has opened', 'Complete', 200, 8, false],
  ['soon after, beside the window that the first has opened', 'beside', 200, 0, false],
  ['later', 'Complete', 300, 0, true],
  ['soon after, elsewhere', 'Complete', 100, 44, true],
  ['soon after, on the same control', 'Open', 100, 0, true],
  ['soon after, with a key', 'Complete', 1, undefined, true],
])('a second and a third press: %s', (_, name, after, away, counts) => {
  const pressed = jest.fn();
  render(
    <ModalWindow visible onRequestClose={pressed} onPressOutside={() => pressed('beside')}>
      <Text>beside</Text>
      {['Open', 'Complete'].map((title) => (
        <Pressable key={title} onPress={() => pressed(title)}>
          <Text>{title}</Text>
        </Pressable>
      ))}
    </ModalWindow>,
  );
  time += 1000;
  tap('Open', time, 50);
  for (const count of [1, 2]) {
    if (away === undefined) pressWithoutTouch(name);
    else tap(name, time + count * after, 50 + away);
  }
  expect(pressed.mock.calls.flat()).toEqual(counts ? ['Open', name, name] : ['Open']);
});

test.each([
  ['under the finger', 0, []],
  ['elsewhere', 44, [[false]]],
])('a second tap on a switch that the first has brought: %s', (_, away, turns) => {
  const turn = jest.fn();
  render(
    <Pressable onPress={() => {}}>
      <Text>Open</Text>
      <TLSwitch accessibilityLabel="Cutting" value onValueChange={turn} />
    </Pressable>,
  );
  time += 1000;
  tap('Open', time, 50);
  const touch = {pageX: 50 + away, pageY: 100, timestamp: time + 200};
  fireEvent(screen.getByRole('switch'), 'touchStart', {currentTarget: {}, nativeEvent: touch});
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  expect(turn.mock.calls).toEqual(turns);
});
