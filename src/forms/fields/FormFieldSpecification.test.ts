import type {PriceType} from '../pickers/values/itemPickers';
import {FormFieldSpecification, type SpecificationValue} from './FormFieldSpecification';

test.each<[string, PriceType | undefined, SpecificationValue | undefined, boolean]>([
  ['both sides', 'AREA', {width: '1.2', height: '80', lengthType: 'cm'}, true],
  ['one side', 'AREA', {width: '100', lengthType: 'cm'}, false],
  ['one side where the longer one is paid', 'LENG_M', {width: '100', lengthType: 'cm'}, true],
  ['no side', 'LENG_M', {width: '0', height: 'wide', lengthType: 'cm'}, false],
  ['no unit', 'LENG_M', {width: '1', height: '2'}, false],
  ['a side that could be read in two ways', undefined, {width: '1,200', height: '2', lengthType: 'm'}, false],
  [
    'such a side beside one that would do',
    'LENG_M',
    {width: '1,200', height: '300', lengthType: 'mm'},
    false,
  ],
  ['nothing', undefined, undefined, false],
])('a required size with %s', (_, priceType, value, isComplete) => {
  const field = new FormFieldSpecification({title: 'Size', required: true, priceType});
  expect(field.validate(value)).toBe(isComplete ? undefined : 'Size is incomplete!');
  expect(new FormFieldSpecification({priceType}).validate(value)).toBeUndefined();
});
