import type {Privilege} from '@/core/state/LoginData';
import {OperationService} from '@/core/state/OperationService';
import {FormState} from '@/forms/FormState';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {followAmountAndPrice, type PricedItem} from './itemPricing';
import {
  yeWuDanItemFormValuesToAmountAndPriceFormValues,
  yeWuDanItemFormValuesToSpecificationFormValues,
} from './itemStepValues';
import {MakeTypePicker} from './MakeTypePicker';
import {YeWuDanItemAmountAndPriceForm} from './YeWuDanItemAmountAndPriceForm';
import {YeWuDanItemSpecificationForm} from './YeWuDanItemSpecificationForm';

const banner: PricedItem = {width: 120, height: 80, lengthType: 'cm', priceType: 'AREA', unit: 'm²'};

test.each<[string, PricedItem, 'amount' | 'price', object]>([
  ['a quantity', {...banner, amount: '3', price: '15'}, 'amount', {totalAmount: '2.88m²', cost: '43.2'}],
  ['no quantity', {...banner, amount: '', price: '15'}, 'amount', {totalAmount: undefined, cost: undefined}],
  ['no price', {...banner, amount: '3', price: ''}, 'price', {cost: undefined}],
  ['a price that cannot be read', {...banner, amount: '3', price: '1,200'}, 'price', {cost: undefined}],
  [
    'another producer gets a share',
    {priceType: 'AMOUNT', amount: '10', price: '25', innerBusi: {innerBusi: 'Y', innerRate: '10'}},
    'price',
    {cost: '250', innerBusi: {innerBusi: 'Y', innerRate: '10', innerCost: '25'}},
  ],
])('totals follow what is typed: %s', (_, item, changed, expected) => {
  expect(followAmountAndPrice(item, changed)).toMatchObject(expected);
});

test.each([
  ['follows another size', '50', '9.6'],
  ['that was typed stays, as long as the item costs the same', '96', '5'],
])('what a producer gets %s', (_, cost, innerCost) => {
  const item = {...banner, amount: '1', price: '100', cost};
  const innerBusi = {innerBusi: 'Y', innerRate: '10', innerCost: '5'} as const;
  const values = yeWuDanItemFormValuesToAmountAndPriceFormValues({...item, innerBusi});
  expect(values).toMatchObject({cost: '96', innerBusi: {innerCost}});
});

test.each<[string, PricedItem['priceType'], object, string | undefined, boolean]>([
  ['a whole size', 'AREA', {width: '120', height: '80', lengthType: 'cm'}, '120cmx80cm', true],
  ['a size in wide digits', 'AREA', {width: '１２０', height: '８０', lengthType: 'cm'}, '120cmx80cm', true],
  ['a size typed with its unit', 'AREA', {width: '3m', height: ' 2 ', lengthType: 'm'}, '3mx2m', true],
  ['an area without height', 'AREA', {width: '120', lengthType: 'cm'}, undefined, false],
  ['one side, where the longer one is paid', 'LENG_M', {width: '120', lengthType: 'cm'}, '120cmx0cm', true],
  ['a size without unit', 'LENG_M', {width: '120'}, undefined, false],
  ['no size, where pieces are paid', 'AMOUNT', {lengthType: 'cm'}, undefined, true],
  ['a size before its price is known', undefined, {width: '1', lengthType: 'm'}, undefined, false],
])('the row that describes the size says %s', (_, priceType, size, specification, isComplete) => {
  const item = {...banner, width: undefined, height: undefined, priceType, specification: 'typed'};
  const form = new FormState(
    new YeWuDanItemSpecificationForm(yeWuDanItemFormValuesToSpecificationFormValues(item)),
  );
  form.change('specificationValue', size);
  expect(form.read().context.formValues.specification).toBe(specification);
  expect(Boolean(form.submit())).toBe(isComplete);
});

test('who may set no prices goes on without one, the others must', () => {
  const submit = (privileges: Privilege[]) => {
    OperationService.load(privileges, false);
    const values = yeWuDanItemFormValuesToAmountAndPriceFormValues({...banner, amount: '2'});
    return new FormState(new YeWuDanItemAmountAndPriceForm(values)).submit();
  };
  expect(submit([{id: 1, pid: 0, code: 'NO_BP_EDIT', name: ''}])).toMatchObject({amount: '2'});
  expect(submit([])).toBeUndefined();
});

describe('make types', () => {
  const company = sampleCompany();
  const path = '/v1/api/make/type/list';
  beforeEach(() => logIn(company()));

  test('stand below each other, and are asked for once per search', async () => {
    const picker = new MakeTypePicker();
    const labels = async (pageNum: number, searchKey?: string) =>
      (await picker.getValues({pageNum, pageSize: 3, searchKey})).data.map(
        ({label, extra}) => `${extra?._level ?? '-'} ${label}`,
      );
    expect(await labels(1)).toEqual(['0 户外标识', '1 不锈钢发光字', '1 亚克力灯箱']);
    expect(await labels(2)).toEqual(['1 门头招牌', '1 导视牌', '1 软膜灯条']);
    expect(await labels(1, '车贴')).toEqual(['- 车贴']); // without its parent it hangs from nothing
    expect(company().requests(path)).toHaveLength(2);
  });

  test('a late answer to an older search gives no pages to a newer one', async () => {
    const picker = new MakeTypePicker();
    const older = picker.getValues({searchKey: '车贴'});
    await picker.getValues({pageNum: 1, pageSize: 1});
    await older;
    expect((await picker.getValues({pageNum: 2, pageSize: 1})).data).toMatchObject([{label: '不锈钢发光字'}]);
  });
});
