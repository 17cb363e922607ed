import {render, screen} from '@testing-library/react-native';
import {Platform, Text} from 'react-native';
import {setCustomText} from './setCustomText';

test('on Android a text without a font takes the plain one', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  setCustomText();
  render(
    <>
      <Text>plain</Text>
      <Text style={{fontFamily: 'AppIcons'}}>icon</Text>
    </>,
  );
  expect(screen.getByText('plain')).toHaveStyle({fontFamily: 'sans-serif'});
  expect(screen.getByText('icon')).toHaveStyle({fontFamily: 'AppIcons'});
});
