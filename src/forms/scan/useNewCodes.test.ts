import {renderHook} from '@testing-library/react-native';
import {useNewCodes} from './useNewCodes';

beforeAll(() => jest.useFakeTimers());

/** What the camera sees each time it is on: "1A 3A" is A after one second, and again three seconds later. */
test.each([
  ['a sheet that lies there all along', 10, ['1A', '1A 1A 1A 1A'], 'A'],
  ['one that is taken away and shown again', 10, ['1A', '1A 3A'], 'AA'],
  ['one that comes back among others, however fast', 1, ['1A', '1B', '1C', '1A'], 'ABCA'],
  ['two side by side, of which a phone reports one', 10, ['1A', '0B', '0A 0B'], 'AB'],
  ['two in one picture, of which the last one counts first', 10, ['1A 0B', '0A 0B', '0A 0B'], 'ABA'],
])('%s', (_, secondsOfWork, looks, expected) => {
  const camera = renderHook((isOn: boolean) => useNewCodes(isOn, isOn), {initialProps: false});
  let read = '';
  for (const look of looks) {
    camera.rerender(true);
    for (const [seconds, code] of look.split(' ')) {
      jest.advanceTimersByTime(Number(seconds) * 1000);
      if (camera.result.current(code!)) read += code;
    }
    camera.rerender(false);
    jest.advanceTimersByTime(secondsOfWork * 1000);
  }
  expect(read).toBe(expected);
});
