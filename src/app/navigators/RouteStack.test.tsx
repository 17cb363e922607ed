import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text, TextInput} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {press} from '../../../tests/renderScreen';
import {RouteStack} from './RouteStack';

let answer: {title: unknown};

function Typing() {
  const navigation = useNavigation<AppNavigation>();
  const [remark, setRemark] = useState('');
  return (
    <TextInput
      aria-label="Remark"
      value={remark}
      onChangeText={setRemark}
      onSubmitEditing={() => navigation.navigate('About')}
    />
  );
}

/** Shows a text of the server, which sends an object. */
function Odd() {
  return <Text>{answer.title as string}</Text>;
}

test('a screen that cannot be drawn says so, can be tried again, and leaves the one below it alone', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React reports what it has caught
  answer = {title: {}};
  const routes = [
    {name: 'Typing', getComponent: () => Typing},
    {name: 'About', getComponent: () => Odd},
  ];
  render(
    <NavigationContainer>
      <RouteStack routes={routes} />
    </NavigationContainer>,
  );
  fireEvent.changeText(screen.getByLabelText('Remark'), 'half a sentence');
  fireEvent(screen.getByLabelText('Remark'), 'submitEditing');
  expect(await screen.findByRole('alert')).toHaveTextContent(/can't be shown/);

  answer = {title: 'Signs'};
  await press('button', 'Retry');
  expect(screen.getByText('Signs')).toBeVisible();
  const below = screen.getByLabelText('Remark', {includeHiddenElements: true});
  expect(below.props.value).toBe('half a sentence');
});
