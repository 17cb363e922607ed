import {default as DateTimePicker} from '@react-native-community/datetimepicker';
import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {TLSectionHeaderDate} from './TLSectionHeaderDate';

beforeEach(() => jest.useFakeTimers().setSystemTime(new Date('2026-03-09T08:00:00')));
afterEach(() => jest.useRealTimers());

test('chooses a range by name or one picked day, and shows which', async () => {
  const reported = jest.fn();
  function Board() {
    const [params, setParams] = useState<Record<string, unknown>>({staffer: 1, to: '2026-03-01'});
    return (
      <TLSectionHeaderDate
        title="Delivery"
        dateFlags={['yesterday', 'today', 'tomorrow']}
        startDateFieldName="from"
        endDateFieldName="to"
        params={params}
        onParamsChange={(fields) => {
          reported(fields);
          setParams({...params, ...fields});
        }}
      />
    );
  }
  render(<Board />);
  const press = (role: 'button' | 'radio', name: string) => userEvent.press(screen.getByRole(role, {name}));
  const range = (name: string) => screen.getByRole('radio', {name});
  expect(screen.queryByRole('radio', {checked: true})).toBeNull(); // one date of two

  await press('radio', 'Tomorrow');
  expect(reported).toHaveBeenLastCalledWith({from: '2026-03-10', to: '2026-03-10'});
  expect(range('Tomorrow')).toBeChecked();

  await press('button', 'Delivery Choose a date');
  await press('button', 'Delivery 2026-03-10');
  const wheel = screen.UNSAFE_getByType(DateTimePicker);
  expect(wheel.props.value).toEqual(new Date('2026-03-10T00:00:00'));
  fireEvent(wheel, 'valueChange', {}, new Date('2026-03-09T17:00:00'));
  await press('button', 'Confirm');
  expect(reported).toHaveBeenLastCalledWith({from: '2026-03-09', to: '2026-03-09'});
  await press('button', 'Delivery Back');
  expect(range('Today')).toBeChecked();
});
