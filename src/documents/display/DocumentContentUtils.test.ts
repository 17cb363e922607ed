import {DocumentContentUtils as Utils} from './DocumentContentUtils';
import {summaryToItems} from './summaryItems';

test.each([
  ['a missing flag counts as "not yet"', Utils.createExaminedBadge(undefined), 'Not Examined', 'muted'],
  ['"Y" is part of the material, "A" all', Utils.createOutedBadge('Y'), 'Partially Stocked Out', 'warning'],
  ['no value, so nothing is drawn', Utils.createSignedBadge(null), undefined, 'muted'],
  ['no badge for an order that isn’t urgent', Utils.createUrgeBadge('N'), undefined, undefined],
  ['a purchase', Utils.createCaiGouTuiHuoStockedBadge('BUY', 'Y', 'Y'), 'Stocked In', 'success'],
  ['a return', Utils.createCaiGouTuiHuoStockedBadge('BACK', 'Y', 'N'), 'Not Stocked Out', 'muted'],
  ['not examined yet', Utils.createCaiGouTuiHuoStockedBadge('BUY', 'N', 'Y'), undefined, undefined],
])('badges: %s', (_, badge, value, colorScheme) => {
  expect(badge).toEqual({value, colorScheme});
});

test.each([
  ['a listed code', Utils.getLadiTypeName('7'), 'J&T Express'],
  ['a company’s own code', Utils.getLadiTypeName('XX'), 'XX'],
  ['an unknown kind of document', Utils.getRelTypeName('XX'), undefined],
  ['no price type', Utils.getPriceTypeName(''), 'Unknown'],
  ['a time of day', Utils.getDeliverDateExtName('B'), 'Noon'],
  ['no time of day', Utils.getDeliverDateExtName(undefined), undefined],
  ['a customer with a contact', Utils.nameWithLinkman('Sun Signs', 'Li'), 'Sun Signs(Li)'],
  ['nobody', Utils.nameWithLinkman('', null), 'Unknown Customer'],
  ['an id alone', Utils.nameWithId('', 5), 'id:5'],
  ['a department alone', Utils.nameWithDepartment(null, 'Print'), 'Anonymous(Print)'],
  ['neither name nor department', Utils.nameWithDepartment(null, ''), undefined],
  ['a size', Utils.getSpecifiction(100, 200, 'mm', 2), '100mmx200mmx2'],
  ['a size without a unit', Utils.getSpecifiction(100, 200), undefined],
  ['an empty stock', Utils.amountWithUnit(0, 'kg'), '0kg'],
  ['no stock', Utils.amountWithUnit(undefined, 'kg'), undefined],
  ['items and their price', Utils.projectDetailInfo(3, 12.5), 'Items: 3, total ¥12.5'],
  ['items whose price is hidden', Utils.projectDetailInfo(3, 12.5, false), 'Items: 3'],
  ['a hidden price alone', Utils.projectDetailInfo(undefined, 12.5, false), undefined],
  ['needs in their order', Utils.getSetupNeedsInfo({needWeld: 'Y', needCar: 'Y'}), 'Vehicle,Welding'],
  ['no needs', Utils.getSetupNeedsInfo({needCar: 'N'}), undefined],
  ['a third', Utils.getPercentage(1, 3, 2), '33.33%'],
  ['a share of nothing', Utils.getPercentage(1, 0), '--'],
  [
    'a time span',
    Utils.startDateToEndDate('2026-03-01 08:00', '2026-03-02', 'MM-DD HH:mm'),
    '03-01 08:00 ~ 03-02 00:00',
  ],
  ['an open end', Utils.startDateToEndDate('2026-03-01', ''), undefined],
])('texts: %s', (_, text, expected) => {
  expect(text).toBe(expected);
});

test('a summary gives a tile for each number, and the count for 0 too', () => {
  const summary = {costSum: 12.5, count: 0, debtCostSum: null, debtCount: 2};
  expect(summaryToItems(summary)).toEqual([
    {label: 'Documents', value: '0', type: 'count'},
    {label: 'Unpaid', value: '2', type: 'debt'},
    {label: 'Amount', value: '¥12.5', type: 'count'},
  ]);
});
