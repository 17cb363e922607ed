import {default as DateTimePicker} from '@react-native-community/datetimepicker';
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {TLDatePickerModal} from './TLDatePickerModal';

const value = new Date('2026-03-01T08:00:00');
const turned = new Date('2026-03-09T08:00:00');

test('the wheel begins at the value at each showing, and only a confirmed day counts', async () => {
  const onSubmitDate = jest.fn();
  let show = () => {};
  function Screen() {
    const [visible, setVisible] = useState(true);
    show = () => setVisible(true);
    return (
      <TLDatePickerModal
        visible={visible}
        value={value}
        onRequestClose={() => setVisible(false)}
        onSubmitDate={onSubmitDate}
      />
    );
  }
  render(<Screen />);
  const turnWheel = () => fireEvent(screen.UNSAFE_getByType(DateTimePicker), 'valueChange', {}, turned);
  const press = (name: string) => userEvent.press(screen.getByRole('button', {name}));

  turnWheel();
  await press('Cancel');
  expect(screen.queryByRole('button')).toBeNull();
  expect(onSubmitDate).not.toHaveBeenCalled();

  act(show);
  await press('Confirm');
  act(show);
  turnWheel();
  await press('Confirm');
  expect(onSubmitDate.mock.calls).toEqual([[value], [turned]]);
});
