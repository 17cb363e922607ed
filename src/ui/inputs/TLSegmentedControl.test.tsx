import {render, screen, userEvent} from '@testing-library/react-native';
import {TLSegmentedControl} from './TLSegmentedControl';
import {TLSegmentedControl2} from './TLSegmentedControl2';

const values = ['m', 'cm', 'mm'];
const selected = () => screen.queryAllByRole('radio', {checked: true});
const segment = (name: string) => screen.getByRole('radio', {name});

test('holds its selection until its caller names another one', async () => {
  const onChangeValue = jest.fn();
  const control = (initialIndex?: number) => (
    <TLSegmentedControl values={values} initialIndex={initialIndex} onChangeValue={onChangeValue} />
  );
  const {rerender} = render(control());
  expect(selected()).toEqual([]);
  await userEvent.press(segment('cm'));
  await userEvent.press(segment('cm'));
  rerender(control());
  expect(selected()).toEqual([segment('cm')]);
  expect(onChangeValue.mock.calls).toEqual([['cm'], ['cm']]);
  rerender(control(0));
  expect(selected()).toEqual([segment('m')]);
});

test('leaves the selection to its caller and can be locked', async () => {
  const onPress = jest.fn();
  const control = (editable: boolean) => (
    <TLSegmentedControl2 values={values} selectedIndex={0} editable={editable} onPress={onPress} />
  );
  const {rerender} = render(control(true));
  await userEvent.press(segment('mm'));
  expect(selected()).toEqual([segment('m')]);
  rerender(control(false));
  await userEvent.press(segment('cm'));
  expect(onPress.mock.calls).toEqual([['mm']]);
});
