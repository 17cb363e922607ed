import {default as DateTimePicker} from '@react-native-community/datetimepicker';
import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';
import {TLSectionHeaderTimeInterval} from './TLSectionHeaderTimeInterval';

beforeEach(() => jest.useFakeTimers().setSystemTime(new Date('2026-03-09T08:00:00')));
afterEach(() => jest.useRealTimers());

test('chooses a range by name or by its two days, and shows which', async () => {
  const reported = jest.fn();
  function Chart() {
    const [params, setParams] = useState<Params>({startDate: '2026-03-01', endDate: '2026-03-31'});
    return (
      <TLSectionHeaderTimeInterval
        title="Sales"
        params={params}
        onParamsChange={(range) => {
          reported(range);
          setParams({...params, ...range});
        }}
      />
    );
  }
  render(<Chart />);
  const press = (role: 'button' | 'radio', name: string) => userEvent.press(screen.getByRole(role, {name}));
  const pick = async (end: 0 | 1, day: string) => {
    await userEvent.press(screen.getAllByRole('button', {name: /^(Start|End) Time 2026-/})[end]!);
    fireEvent(screen.UNSAFE_getByType(DateTimePicker), 'valueChange', {}, new Date(`${day}T10:00:00`));
    await userEvent.press(screen.getAllByRole('button', {name: 'Confirm'}).at(-1)!);
  };
  expect(screen.getByRole('radio', {name: 'This Month'})).toBeChecked();
  await press('radio', 'Last Month');
  expect(reported).toHaveBeenLastCalledWith({startDate: '2026-02-01', endDate: '2026-02-28'});

  await press('button', 'Sales Choose a date');
  await pick(1, '2026-01-31'); // before the first day, which gives way
  await pick(0, '2026-01-01');
  expect(reported).toHaveBeenCalledTimes(1); // not until the user confirms both
  await press('button', 'Confirm');
  expect(reported).toHaveBeenLastCalledWith({startDate: '2026-01-01', endDate: '2026-01-31'});
  await press('button', 'Sales Back');
  expect(screen.queryByRole('radio', {checked: true})).toBeNull();
});
