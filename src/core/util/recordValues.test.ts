import {numbersOf, remaining, sumOf, textsOf} from './recordValues';

test('a save has a number and a text for everything', () => {
  const values = {
    managerId: 7,
    areaId: undefined,
    favCost: '12.50',
    taxCost: '',
    remark: null,
    phone: '021-5',
  };
  expect(numbersOf(values, 'managerId', 'areaId', 'favCost', 'taxCost')).toEqual({
    managerId: 7,
    areaId: 0,
    favCost: 12.5,
    taxCost: 0,
  });
  expect(textsOf(values, 'remark', 'phone')).toEqual({remark: '', phone: '021-5'});
});

test('lines add up whatever the server writes for their numbers', () => {
  const costs = [0.1, 0.2, null, undefined, '12.50'] as number[];
  expect(sumOf([...costs.map((cost) => ({cost})), {}], 'cost')).toBe(12.8);
  expect(sumOf(null, 'cost')).toBe(0);
});

test.each([
  ['a part', 0.3, 0.1, undefined, 0.2],
  ['a part, rounded as the kind asks', 5, 2.333, 2, 2.67],
  ['all of what nobody has begun', 5, null, undefined, 5],
  ['nothing of what is done', 5, 5, undefined, undefined],
  ['nothing when more was done', 5, 7, undefined, undefined],
  ['nothing when nothing was wanted', undefined, undefined, undefined, undefined],
])('%s remains', (_, wanted, done, fractionDigits, rest) => {
  expect(remaining(wanted, done, fractionDigits)).toBe(rest);
});
