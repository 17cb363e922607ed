import {render, screen} from '@testing-library/react-native';
import {Circle, Polyline, Text} from 'react-native-svg';
import {TLLineChart} from './TLLineChart';

const show = (days: string[]) =>
  render(
    <TLLineChart
      ratio={0.6}
      lineCharts={[{name: 'Sales', color: 'red', data: days.map((x) => ({x, y: 800}))}]}
    />,
  );

test('the first day of a company is a point: a line needs two', () => {
  show(['12-23']);
  expect(screen.UNSAFE_getAllByType(Circle)).toHaveLength(1);
  show(['12-23', '12-24']);
  expect(screen.UNSAFE_getAllByType(Polyline)).toHaveLength(1);
  expect(screen.UNSAFE_queryAllByType(Circle)).toHaveLength(0);
});

test('no month is written into the last one', () => {
  const months = Array.from({length: 13}, (_, index) => `Month ${index}`);
  show(months);
  const texts = screen.UNSAFE_getAllByType(Text).map(({props}) => props.children as string);
  expect(texts.filter((text) => months.includes(text))).toEqual(['Month 0', 'Month 5', 'Month 12']);
});
