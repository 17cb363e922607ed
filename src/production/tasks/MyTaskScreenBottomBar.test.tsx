import {act, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {renderScreen} from '../../../tests/renderScreen';
import {MyTaskScreenBottomBar} from './MyTaskScreenBottomBar';

jest.useFakeTimers();

test('the countdown stops while the tasks are out of sight, and goes on where it was', () => {
  SystemConfigService.data = {taskTime: 5};
  const refresh = jest.fn();
  let show: (isShown: boolean) => void = () => {};
  function Tabs() {
    const [isShown, setIsShown] = useState(true);
    show = setIsShown;
    return <MyTaskScreenBottomBar isShown={isShown} onRefresh={refresh} />;
  }
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
  };
  renderScreen(<Tabs />);
  pass(3);
  expect(screen.getByText(/Countdown: 2 /)).toBeOnTheScreen();
  act(() => show(false));
  pass(60);
  act(() => show(true));
  expect(screen.getByText(/Countdown: 2 /)).toBeOnTheScreen();
  expect(refresh).not.toHaveBeenCalled();
  pass(2);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Countdown: 5 /)).toBeOnTheScreen();
});
