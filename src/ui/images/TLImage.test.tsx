import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image} from 'expo-image';
import brokenPicture from '@/assets/images/broken_image70x70.png';
import waitingPicture from '@/assets/images/wait70x70.png';
import {TLImage} from './TLImage';

const picture = (name: string) => <TLImage testID="picture" source={{uri: `http://server/${name}`}} />;
const standIn = () => screen.UNSAFE_getAllByType(Image)[1]?.props.source;
const report = (event: 'load' | 'error') =>
  fireEvent(screen.getByTestId('picture'), event, {nativeEvent: {}});

test('another picture stands in until the right one has loaded; after a failure the broken one', () => {
  render(<TLImage />);
  expect(standIn()).toBe(waitingPicture);
  screen.rerender(picture('a.png'));
  expect(standIn()).toBe(waitingPicture);
  report('load');
  expect(standIn()).toBeUndefined();
  screen.rerender(picture('missing.png'));
  expect(standIn()).toBe(waitingPicture);
  report('error');
  expect(standIn()).toBe(brokenPicture);
  screen.rerender(picture('b.png'));
  expect(standIn()).toBe(brokenPicture);
  report('load');
  expect(standIn()).toBeUndefined();
});
