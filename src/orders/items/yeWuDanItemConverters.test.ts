import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {priceBy} from './itemPricing';
import type {MakeType} from './MakeTypePicker';
import type {OrderItemValues} from './OrderItemValues';
import {
  makeTypeModelToYeWuDanItemFormValuesModel,
  priceHandbookItemModelToFormValuesModel,
  yeWuDanItemModelToFormValuesModel,
} from './yeWuDanItemConverters';
import {getItemChanges} from './yeWuDanItemSaveConverters';

const banner: BusinessOrderItem = {
  id: 4,
  makeTypeId: 2,
  makeTypeName: 'Banner',
  productName: 'Canvas',
  width: 200,
  height: 100,
  lengthType: 'cm',
  priceType: 'AREA',
  amount: 3,
  unitPrice: 10,
  cost: 55,
  isDesi: 'Y',
  isDeli: 'Y',
};

test.each<[string, OrderItemValues, OrderItemValues]>([
  [
    'a stored item is summed up anew',
    yeWuDanItemModelToFormValuesModel(banner, 1, 'Y'),
    {
      heading: 'Banner-Canvas',
      totalAmount: '6m²',
      cost: '60',
      innerBusi: {tallySetId: 1, innerBusi: 'Y'},
    },
  ],
  [
    'the smallest part of a price counts',
    yeWuDanItemModelToFormValuesModel({...banner, priceType: 'AMOUNT', amount: 10_000, unitPrice: 0.012345}),
    {price: '0.012345', cost: '123.45'},
  ],
  [
    'without a price an item has a size, but no cost',
    yeWuDanItemModelToFormValuesModel({...banner, unitPrice: 0}),
    {totalAmount: '6m²', cost: undefined},
  ],
  [
    'the tally set of the order makes the item itself',
    makeTypeModelToYeWuDanItemFormValuesModel({...sign(), innerTsId: 1, innerTsName: 'A'}, 1, 'Y'),
    {
      lengthType: 'm',
      unit: 'm²',
      processValues: 'isSetup',
      innerBusi: {tallySetId: 1, innerBusi: 'Y', innerRate: '12'},
    },
  ],
  [
    'a price for anything leaves the price type open',
    priceHandbookItemModelToFormValuesModel({id: 5, quotType: 'ALL', unit: '个', price: 8, width: '1.5'}),
    {priceType: undefined, lengthType: 'cm', unit: '个', price: '8', width: 1.5},
  ],
  [
    'pieces are not counted in the centimetres of the way around them',
    priceBy({priceType: 'LENG_C', unit: 'cm', width: 3, height: 2, lengthType: 'm'}, 'AMOUNT'),
    {priceTypeName: 'Finished Product', lengthType: 'm', unit: undefined},
  ],
])('%s', (_, values, expected) => expect(values).toEqual(expect.objectContaining(expected)));

function sign(): MakeType {
  return {id: 3, typeName: 'Sign', pt: 'AREA', setu: 'Y', innerRate: 12};
}

test('items are sent as kept, new and deleted, and one that nobody touched as it is stored', () => {
  const current: BusinessOrderItem[] = [
    {...banner, imageSmall: 'small.jpg', finishedContent: 'Sale', wcId: 6},
    {...banner, id: 5},
  ];
  const [kept] = current.map((item) => yeWuDanItemModelToFormValuesModel(item));
  const changes = getItemChanges(current, [{makeTypeId: 8, amount: '2'}, kept!]);
  expect(changes).toMatchObject([
    {operType: 'EDIT', id: 4, imageBig: '', imageSmall: 'small.jpg', content: 'Sale', wcId: 6, price: 10},
    {operType: 'NEW', makeTypeId: 8, amount: 2, isDesi: 'N'},
    {operType: 'DELETE', id: 5, isDesi: 'Y', price: 10},
  ]);
});
