import {FormState} from '@/forms/FormState';
import type {MakeType} from '@/orders/items/MakeTypePicker';
import type {PriceItem} from '@/orders/prices/PriceItem';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {getTheNextStep} from './CreateWaiXieDanItemScreen';
import type {OutsourcingItemValues, OutsourcingOrderItem} from './OutsourcingItem';
import {
  jiaoYiLiShiToWaiXieDanItemFormValuesModel,
  makeTypeModelToWaiXieDanItemFormValuesModel,
  priceHandbookModelToWaiXieDanItemFormValuesModel,
  waiXieDanItemModelToFormValuesModel,
  yeWuDanItemModelToWaiXieDanItemFormValuesModel,
} from './waiXieDanItemConverters';
import {WaiXieDanItemForm} from './WaiXieDanItemForm';
import {getItemChanges} from './waiXieDanItemSaveConverters';

/** Paths of pictures mean something once it is known whose server they are on. */
const company = sampleCompany();
beforeEach(() => logIn(company()));

const banner: OutsourcingOrderItem = {
  id: 4,
  makeTypeId: 2,
  makeTypeName: 'Banner',
  productName: 'Canvas',
  width: 120,
  height: 80,
  lengthType: 'cm',
  priceType: 'AREA',
  unit: 'm²',
  amount: 2,
  unitPrice: 35,
  imageBig: 'big.jpg',
  imageSmall: 'small.jpg',
  businessBillItemId: 31,
  businessBillCode: 'YW3',
};
const stored = (item: Partial<OutsourcingOrderItem>) =>
  waiXieDanItemModelToFormValuesModel({...banner, ...item});
const priced = (price: Partial<PriceItem>) =>
  priceHandbookModelToWaiXieDanItemFormValuesModel({id: 9, price: 8, ...price});
const made = (type: Partial<MakeType>) =>
  makeTypeModelToWaiXieDanItemFormValuesModel({id: 3, typeName: 'Sign', unit: '个', ...type});

test.each<[string, OutsourcingItemValues, OutsourcingItemValues]>([
  [
    'a stored item is summed up by its size',
    stored({}),
    {id: 4, heading: 'Banner-Canvas', priceTypeInfo: 'Area/m²', totalAmount: '1.92m²', cost: '67.2'},
  ],
  [
    'nothing of it costs nothing',
    stored({amount: 0}),
    {amount: '0', totalAmount: undefined, cost: undefined},
  ],
  ['an order without its item is no link', stored({businessBillItemId: 0}), {businessBillItem: undefined}],
  [
    'what was made before is new, and for the same order',
    jiaoYiLiShiToWaiXieDanItemFormValuesModel(banner),
    {id: undefined, businessBillItem: expect.objectContaining({id: 31, billCode: 'YW3'})},
  ],
  [
    'an ordered item has a size, and no price yet',
    yeWuDanItemModelToWaiXieDanItemFormValuesModel({...banner, id: 31}, 'YW3'),
    {price: '0', totalAmount: '1.92m²', cost: undefined},
  ],
  ['areas are measured in metres', made({pt: 'AREA'}), {lengthType: 'm', unit: 'm²', heading: 'Sign'}],
  ['pieces have their own unit', made({pt: 'AMOUNT'}), {lengthType: 'cm', unit: '个'}],
  [
    'a price for anything leaves open what it counts',
    priced({quotType: 'ALL', unit: '个', width: '1.5', height: ''}),
    {priceType: undefined, priceTypeInfo: '个', lengthType: 'cm', width: 1.5, height: undefined},
  ],
])('%s', (_, values, expected) => expect(values).toEqual(expect.objectContaining(expected)));

test.each<[string, OutsourcingItemValues, string]>([
  ['what it counts', {content: 'Sale'}, 'pricing_type'],
  ['what to make', {priceType: 'AREA'}, 'specification'],
  ['how large it is', priced({quotType: 'AREA', content: 'Sale', price: 8}), 'specification'],
  ['how many', priced({quotType: 'AREA', content: 'Sale', width: '2', height: '1'}), 'amount_and_price'],
  ['how many pieces', priced({quotType: 'AMOUNT', content: 'Sale'}), 'amount_and_price'],
  [
    'nothing',
    {priceType: 'AREA', content: 'Sale', amount: '1', price: '8', totalAmount: '2m²'},
    'confirm_info',
  ],
])('of an item with a price the user is asked: %s', (_, item, expected) => {
  expect(getTheNextStep(item)).toBe(expected);
});

test('a new price changes the cost, a new quantity also the total', () => {
  const form = new FormState(new WaiXieDanItemForm(stored({unitPrice: 0})));
  form.change('price', '10');
  form.change('amount', '5');
  expect(form.submit()).toMatchObject({id: 4, totalAmount: '4.8m²', cost: '48', width: 120});
});

test('items are sent as kept, new and deleted, all of them whole', () => {
  const changes = getItemChanges(
    [banner, {...banner, id: 5, finishedContent: 'Old'}, {...banner, id: 6}],
    [{makeTypeName: 'Sign'}, stored({finishedContent: 'Sale'}), stored({id: 6, imageBig: ''})],
  );
  expect(changes).toMatchObject([
    {
      operType: 'EDIT',
      id: 4,
      content: 'Sale',
      amount: 2,
      price: 35,
      imageBig: 'big.jpg',
      imageSmall: 'small.jpg',
    },
    {operType: 'EDIT', id: 6, imageBig: '', imageSmall: 'small.jpg'},
    {operType: 'NEW', id: 0, amount: 0, imageBig: '', businessBillCode: '', businessBillItemId: 0},
    {operType: 'DELETE', id: 5, content: 'Old', price: 35, businessBillItemId: 31},
  ]);
});
