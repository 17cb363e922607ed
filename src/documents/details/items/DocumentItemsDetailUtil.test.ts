import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import type {GenericDetailExpandItem, ProjectDetailItem} from '../GenericDetail';
import {removeEmptyItemAndSections} from '../removeEmptyItemAndSections';
import {DocumentItemsDetailUtil as items} from './DocumentItemsDetailUtil';

const readLine = (line: GenericDetailExpandItem) =>
  line.title + (line.type === 'photos' ? line.images?.length : line.desc);

/** What the user reads of the first row: its title, the headline, the small lines, and "+" where it unfolds. */
function read(rows: ProjectDetailItem[]) {
  removeEmptyItemAndSections({sections: [{data: rows}]});
  const [{title, desc, items: lines = [], expandItems = []} = {} as ProjectDetailItem] = rows;
  return [title, desc, ...lines.map(readLine), ...expandItems.map((line) => `+${readLine(line)}`)];
}

beforeEach(() => {
  jest.spyOn(LoginDataServiceUtils, 'getFileUri').mockImplementation((path) => path ?? undefined);
  SystemConfigService.data = undefined;
});

test('rows are parted from each other, not from the edge of the card', () => {
  const frames = (count: number) =>
    items
      .lingLiao(Array.from({length: count}, () => ({})))
      .map((row) => [row.paddingTop, row.paddingBottom, row.hasBottomSepatatorLine]);
  expect(frames(1)).toEqual([[0, 0, false]]);
  expect(frames(3)).toEqual([
    [0, 12, true],
    [12, 12, true],
    [12, 0, false],
  ]);
  expect(items.lingLiao(undefined)).toEqual([]);
});

const sign = {makeTypeName: 'Sign', squareNum: 3, unit: 'm²', unitPrice: 10, specification: '2x1', amount: 4};
const free = {makeTypeName: 'Sign', cost: 0};
const film = {productName: 'Film', amount: 2, unit: 'm', cost: 9, unitPrice: 4.5, remark: 'torn'};
const bill = {thisCost: 5, totalCost: 8, content: 'Signs'};

test.each<[string, () => ProjectDetailItem[], (string | undefined)[]]>([
  [
    'a product priced by area tells its measure, its size and how many',
    () => items.yeWu([{...sign, priceType: 'AREA', cost: 30}], true),
    ['Sign', 'Amount：¥30', 'Area：3m²', 'Unit Price：¥10', 'Specification：2x1x4'],
  ],
  [
    'one priced by piece has its size alone; who may not see costs sees none',
    () => items.yeWu([{...sign, priceType: 'AMOUNT', cost: 30}], false),
    ['Sign', undefined, 'Finished Product：3m²', 'Specification：2x1'],
  ],
  ['a free product of an order shows no amount', () => items.yeWu([free], true), ['Sign', undefined]],
  ['in production it does', () => items.yaoZhiZuoDeYeWuDan([free], true), ['Sign', 'Amount：¥0']],
  [
    'a delivery hides an order quantity of 0',
    () => items.songHuo([{projectName: 'Sign', orderQuantity: 0, makeRequire: 'matt'}]),
    ['Sign', 'This Delivery：0'],
  ],
  [
    'an installation shows it',
    () => items.anZhuang([{projectName: 'Sign', orderQuantity: 0}]),
    ['Sign', 'This Installation：0', 'Order Quantity：0'],
  ],
  [
    'a stock move shows what things cost to whom it concerns',
    () => items.ruKu([film], true),
    ['Film', '2m', 'Unit Price：¥4.5', 'Amount：¥9', 'Remarks：torn'],
  ],
  ['and to nobody else', () => items.chuKu([film], false), ['Film', '2m', 'Remarks：torn']],
  [
    'a count unfolds to the remark, and to the price for whom it concerns',
    () => items.panDian([{...film, materialType: 'Foil'}], true),
    ['Foil', 'Counted：2m', 'Material：Film', 'Amount：¥9', '+Unit Price：¥4.5', '+Remarks：torn'],
  ],
  [
    'a task counts pieces, and measures with the unit of the measure',
    () => items.renWu([{...sign, projectName: 'Sign'}], false),
    ['Sign', undefined, 'Specification：2x1', 'Quantity：4', 'Total：3m²'],
  ],
  [
    'a step of production that has only its maker',
    () => items.renWuProcess([{makerName: 'Li', imageBigB: 'b.jpg'}]),
    ['Li', undefined, 'Completion Images：1'],
  ],
  [
    'a payment names the date by what is paid',
    () => items.fuKuan([{...bill, purchaseDate: '2026-01-02'}], 'PURCHASE'),
    [
      undefined,
      'Current Payment：¥5',
      '+Summary：Signs',
      '+Purchase Date：2026-01-02',
      '+Amount：¥8',
      '+Balance：¥0',
    ],
  ],
  [
    'a collected bill without a date shows none, not today',
    () => items.shouKuan([{businessBillCode: 'E1', thisCost: 5}]),
    ['E1', 'This Collection：¥5', '+Amount：¥0', '+Discount：¥0', '+Collected：¥0', '+Balance：¥0'],
  ],
  [
    'an adjusted bill has its number named by its kind',
    () => items.tiaoZhang([{...bill, billCode: 'E1'}], 'BUSINESS_BILL'),
    ['Signs', 'Current Adjustment：¥5', 'Business Order No.：E1', 'Amount：¥8', 'Balance：¥0'],
  ],
])('%s', (_, convert, expected) => {
  expect(read(convert())).toEqual(expected);
});

test('some companies want deliveries to show what was asked of production', () => {
  SystemConfigService.data = {deliMr: 'Y'};
  expect(read(items.songHuo([{makeRequire: 'matt'}]))).toContain('Production Requirements：matt');
});
