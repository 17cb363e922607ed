import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {getPriceText, type PriceItem} from './PriceItem';
import {PriceList} from './PriceList';

const company = sampleCompany();

test.each<[string, Partial<PriceItem>, string | undefined]>([
  ['by area', {price: 85, quotType: 'AREA', unit: '张'}, '¥85/m²'],
  ['by piece, in its own unit', {price: 85, quotType: 'AMOUNT', unit: '套'}, '¥85/套'],
  ['without a price type', {price: 85, quotType: 'ALL', unit: '套'}, '¥85'],
  ['nothing', {price: 0, quotType: 'AREA'}, undefined],
])('a price %s', (_, price, text) => {
  expect(getPriceText({id: 1, ...price})).toBe(text);
});

test('the prices of a book come page by page and can be narrowed to a make type', async () => {
  await logIn(company());
  const list = new PriceList({priceType: 'STA'});
  expect(list.getQuickFilterConfig()).toBeUndefined();
  list.initialParams.estId = 1; // whose prices they are is often found later
  const lastPage = await list.getListData(list.getListDefaultParams()).promise;

  const [makeTypes] = list.getQuickFilterConfig()!.getDropDownMenuConfig();
  const printed = (await makeTypes!.getDataAsync()).find(({label}) => label === '印刷品');
  const params = {...list.getListDefaultParams(), ...printed?.value};
  const {data} = await list.getListData(params, {lastPage, allPages: [lastPage]}).promise;
  expect(data.map(({makeTypeName}) => makeTypeName)).not.toContain('不锈钢发光字');

  const [first, second] = company().requests('/v1/api/est/price/list/page');
  expect(first?.body).toMatchObject({priceType: 'STA', estId: 1, pageNum: 1, pageSize: 10});
  expect(first?.body).not.toHaveProperty('tallySetIds');
  expect(second?.body).toMatchObject({makeTypeId: 3, makeTypeName: '印刷品', pageNum: 2});
});
