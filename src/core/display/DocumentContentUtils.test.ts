import {OperationService} from '../state/OperationService';
import {SystemConfigService} from '../state/SystemConfigService';
import {DocumentContentUtils as Utils} from './DocumentContentUtils';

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
  ['output by piece', Utils.getOutputValueTypeName('OA', 'LENG_W', 'cm'), '（Per Piece, cm）'],
  ['output by finished product', Utils.getOutputValueTypeName('PA', 'AMOUNT', 'cm'), '（Total）'],
  ['no output type', Utils.getOutputValueTypeName(), '--'],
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
  expect(Utils.defaultListSummaryDataToSummaryItems(summary)).toEqual([
    {label: 'Documents', value: '0', type: 'count'},
    {label: 'Unpaid', value: '2', type: 'debt'},
    {label: 'Amount', value: '¥12.5', type: 'count'},
  ]);
});

describe('people with shares', () => {
  test.each([
    ['two people', ';12:60;15:40;', 'Zhang 60;Wang 40', ['12 Zhang 60', '15 Wang 40']],
    [
      'a name with blanks keeps its person',
      ';12:0.6;15:0.4;',
      'Ann Mary Li 0.6;Wang 0.4',
      ['12 Ann Mary Li 0.6', '15 Wang 0.4'],
    ],
    ['so does one without a share', ';12;15:0.4;', 'Zhang;Wang 0.4', ['12 Zhang ', '15 Wang 0.4']],
    ['nobody knows who is who', ';12:60;', 'Zhang 60;Wang 40', []],
    ['no people', undefined, '', []],
  ])('%s', (_, ids, names, people) => {
    const read = Utils.getSetupPersons(ids, names);
    expect(read.map(({stafferId, stafferName, ratio}) => `${stafferId} ${stafferName} ${ratio}`)).toEqual(
      people,
    );
  });

  test('are written as they were read', () => {
    const stored = {setupIdStr: ';12:0.6;15:0.4;', setupNameStr: 'Ann Li 0.6;Wang 0.4'};
    const people = Utils.getSetupPersons(stored.setupIdStr, stored.setupNameStr);
    expect(Utils.getSetupPersonParams(people)).toEqual(stored);
    expect(Utils.getSetupPersonParams([])).toEqual({setupIdStr: '', setupNameStr: ''});
  });
});

describe('output registration', () => {
  const task = {procPerc: '0.5', makePerc: '0.8', total: '200', times: '3', opType: 'AREA', innerCost: 50};
  const percent = {outpType: 'PERCENT', unit: '%'};

  test.each([
    ['a process with a percentage is registered by it', 'AMOUNT', {}, {...percent, cost: '80'}],
    ['work for another tally set has its own price', 'AMOUNT', {innerTsId: 3}, {...percent, cost: '20'}],
    ['without one by quantity', 'AMOUNT', {procPerc: '0'}, {outpType: 'AMOUNT', unit: 'Area', amount: '200'}],
    ['unless the company registers by percent', 'PERCENT', {procPerc: ''}, {...percent, amount: '200'}],
  ])('%s', (_, mode, fields, expected) => {
    expect(Utils.parseRegisterInfo(mode, true, {...task, ...fields})).toEqual(expected);
  });

  test('counts the multiplier where the company uses it, and hides the cost from who may not see it', () => {
    SystemConfigService.data = {outpTimes: 'Y'};
    expect(Utils.parseRegisterInfo('PERCENT', true, task).cost).toBe('240');
    expect(Utils.parseRegisterInfo('PERCENT', true, {...task, times: ''}).cost).toBe('80');
    expect(Utils.parseRegisterInfo('PERCENT', false, task).cost).toBe('***');
  });
});

test('queries may reach back to the start of the earliest day', () => {
  jest.useFakeTimers({now: new Date(2026, 2, 1, 15, 30)});
  SystemConfigService.data = {earlDataDays: 30};
  OperationService.load([], false);
  expect(Utils.minimumDateOfQueryData()).toBeUndefined();
  OperationService.load([{id: 1, pid: 0, code: 'NO_EARL_DATA', name: ''}], false);
  expect(Utils.minimumDateOfQueryData()).toEqual(new Date(2026, 0, 30));
  expect(Utils.defaultMaximumDateOfQueryData()).toEqual(new Date(2027, 11, 31, 23, 59, 59, 999));
  jest.useRealTimers();
});
