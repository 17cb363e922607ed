import {getPriceUnitWithPriceType, getTotalAmount} from './PriceAmountUtils';

type Arguments = Parameters<typeof getTotalAmount>;

test.each<[string, Arguments, number | undefined]>([
  ['an area in centimetres', [120, 80, 'cm', 'AREA', 3], 2.88],
  ['the same in millimetres', ['1200', '800', 'mm', 'AREA', '3'], 2.88],
  ['the same in metres', [1.2, 0.8, 'm', 'AREA', 3], 2.88],
  ['the smallest area is not rounded away', [1, 1, 'mm', 'AREA', 1], 0.000001],
  ['a way around is told in centimetres', [1.2, 0.8, 'm', 'LENG_C', 2], 800],
  ['a width', [1234, 1, 'mm', 'LENG_W', 1], 123.4],
  ['a height', [30, 50, 'cm', 'LENG_H', 2], 100],
  ['the longer side', [50, 30, 'cm', 'LENG_M', 2], 100],
  ['a width counts only with a height', [30, undefined, 'cm', 'LENG_W', 1], undefined],
  ['sides count only with their unit', [30, 50, undefined, 'LENG_W', 1], undefined],
  ['a unit that a server leaves empty is the common one', [30, 50, null, 'LENG_W', 1], 30],
  ['pieces need no sides', [undefined, undefined, undefined, 'AMOUNT', '5'], 5],
  ['a row with the text "0" is not filled in', [1, 1, 'm', 'AMOUNT', '0'], undefined],
  ['the number 0 is a quantity', [1, 1, 'm', 'AMOUNT', 0], 0],
  ['a price type that the app does not know', [1, 1, 'm', 'VOLUME', 1], undefined],
])('%s', (_, values, total) => {
  expect(getTotalAmount(...values)).toBe(total);
});

test('totals have a unit, pieces have their own', () => {
  expect(['AREA', 'LENG_C', 'AMOUNT', 'VOLUME', undefined].map(getPriceUnitWithPriceType)).toEqual([
    'm²',
    'cm',
    undefined,
    undefined,
    undefined,
  ]);
});
