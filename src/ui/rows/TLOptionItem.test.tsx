import {render, screen, userEvent} from '@testing-library/react-native';
import {TLOptionItem, TLOptionItemEmptyIcon, TLOptionItemSelectedIcon} from './TLOptionItem';

test('new handlers come into force with new extra data', async () => {
  const pressed = jest.fn();
  const row = (handler: string, extraData: number) => (
    <TLOptionItem title="Language" extraData={extraData} onPress={() => pressed(handler)} />
  );
  const {rerender} = render(row('first', 1));
  rerender(row('second', 1));
  await userEvent.press(screen.getByRole('button', {name: 'Language'}));
  rerender(row('third', 2));
  await userEvent.press(screen.getByRole('button', {name: 'Language'}));
  expect(pressed.mock.calls).toEqual([['first'], ['third']]);
});

test('a disabled row takes no press of any length', async () => {
  const onPress = jest.fn();
  render(<TLOptionItem disabled title="Language" onPress={onPress} onLongPress={onPress} />);
  await userEvent.press(screen.getByText('Language'));
  await userEvent.longPress(screen.getByText('Language'));
  expect(onPress).not.toHaveBeenCalled();
});

test('a row tells whether it is the chosen one, also after the choice has moved', () => {
  const row = (isChosen: boolean) => (
    <TLOptionItem title="AMap" rightIcon={isChosen ? TLOptionItemSelectedIcon : TLOptionItemEmptyIcon} />
  );
  const {rerender} = render(row(false));
  expect(screen.getByRole('checkbox', {name: 'AMap'})).not.toBeChecked();
  rerender(row(true));
  expect(screen.getByRole('checkbox', {name: 'AMap'})).toBeChecked();
});
