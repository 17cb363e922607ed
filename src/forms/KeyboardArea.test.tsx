import {act, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, Platform, Text, View} from 'react-native';
import {KeyboardArea} from './KeyboardArea';

test('before the login an area on Android ends above the keyboard', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((answer) => answer(0, 80, 360, 720));
  await render(
    <KeyboardArea>
      <Text>Account</Text>
    </KeyboardArea>,
  );
  const tell = (event: string, screenY = 800) =>
    act(async () => void DeviceEventEmitter.emit(event, {endCoordinates: {screenY}}));
  await tell('keyboardDidShow', 500);
  expect(screen.root).toHaveStyle({paddingBottom: 300});
  await tell('keyboardDidHide');
  expect(screen.root).toHaveStyle({paddingBottom: 0});
});
