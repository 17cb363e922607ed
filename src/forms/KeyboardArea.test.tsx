import {act, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, Platform, Text, View} from 'react-native';
import {KeyboardArea} from './KeyboardArea';

test('before the login an area on Android ends above the keyboard', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((answer) => answer(0, 80, 360, 720));
  render(
    <KeyboardArea>
      <Text>Account</Text>
    </KeyboardArea>,
  );
  const tell = (event: string, screenY = 800) =>
    act(() => {
      DeviceEventEmitter.emit(event, {endCoordinates: {screenY}});
    });
  tell('keyboardDidShow', 500);
  expect(screen.root).toHaveStyle({paddingBottom: 300});
  tell('keyboardDidHide');
  expect(screen.root).toHaveStyle({paddingBottom: 0});
});
