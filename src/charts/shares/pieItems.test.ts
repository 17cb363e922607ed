import {getPieChartItems} from './pieItems';

const ones = (count: number) => Array<number>(count).fill(1);

test.each([
  ['many small shares become one', [1, 1, 1, 97], [3, 97]],
  ['shares of 5 % stand for themselves, the smallest first', [5, 90, 5], [5, 5, 90]],
  ['one small share alone is called other as well', [1, 50, 49], [1, 49, 50]],
  ['the other one grows to a tenth at most', [...ones(20), 80], [10, ...ones(10), 80]],
  ['two shares keep their order', [99, 1], [99, 1]],
  ['a loss is as large as it is, and nothing is nothing', [-300, 100, 0, 100], [100, 100, 300]],
])('%s', (_, values, expected) => {
  const items = getPieChartItems(values.map((value, index) => ({name: `${index}`, value})));
  expect(items.map(({value}) => value)).toEqual(expected);
});

test('says of each share how much it is', () => {
  const [loss, gain] = getPieChartItems([
    {name: 'Refunds', value: -20_000},
    {name: 'Signs', value: 60_000},
  ]);
  expect(loss).toMatchObject({oneLineLabel: 'Refunds', twoLineLabel: 'Refunds\n25%(-20K)'});
  expect(gain?.twoLineLabel).toBe('Signs\n75%(60K)');
});
