import {toSaleIndicators, type SaleFigures} from './saleIndicators';

beforeEach(() => jest.useFakeTimers().setSystemTime(new Date('2026-03-09T08:00:00')));
afterEach(() => jest.useRealTimers());

const lastMonth = {startDate: '2026-02-01', endDate: '2026-02-28'};
const show = (figures: SaleFigures, roleType = 'LB', period = lastMonth) =>
  toSaleIndicators(figures, {roleType, ...period});

test.each<[string, SaleFigures, string, object | undefined]>([
  ['a rise', {lastDealCountRatio: 0.15}, 'Deals', {text: '15%', isRise: true}],
  ['a fall, without its sign', {lastDealCountRatio: -0.1255}, 'Deals', {text: '12.55%', isRise: false}],
  ['no change', {lastDealCountRatio: 0}, 'Deals', {text: 'Unchanged'}],
  ['nothing that the server left out', {dealCount: 5}, 'Deals', undefined],
  [
    'a rate by its relative change',
    {incomeAchievementRatio: 0.9, hisSameIncomeAchievementRatio: 0.8},
    'Target Reached',
    {text: '12.5%', isRise: true},
  ],
  [
    'no rate with a target that nobody had',
    {incomeAchievementRatio: 0.9, hisSameIncomeAchievementRatio: 0},
    'Target Reached',
    {text: 'N/A'},
  ],
  [
    'no negative rates',
    {incomeAchievementRatio: -0.9, hisSameIncomeAchievementRatio: 0.8},
    'Target Reached',
    undefined,
  ],
])('compares: %s', (_, figures, title, comparison) => {
  expect(show(figures).find((each) => each.title === title)?.comparison).toEqual(comparison);
});

test('compares days that the user picked with nothing', () => {
  const picked = {startDate: '2026-02-02', endDate: '2026-02-28'};
  const compared = show({lastDealCountRatio: 0.15}, 'LB', picked).filter(({comparison}) => comparison);
  expect(compared).toEqual([]);
});

test('each role has its own fourth and seventh figure, and a zero is a figure', () => {
  const figures = {
    debtAmountSum: 0,
    quotBillCount: 0,
    incomeAchievementRatio: 0.5,
    quotDoneBillCountRatio: 0.5,
    lastQuotDoneBillCountRatio: 0.4,
  };
  const own = (role: string) => {
    const indicators = show(figures, role);
    return [indicators[3], indicators[6]].map((each) => `${each?.title} ${each?.value}`);
  };
  expect(own('LB')).toEqual(['Debt Amount ¥0', 'Target Reached 50%']);
  expect(own('XSFZR')).toEqual(['Quotations 0', 'Target Reached 50%']);
  expect(own('XSY')).toEqual(['Quotations 0', 'Quotes Won 50%']);
  expect(show(figures, 'XSY')[6]?.comparison).toEqual({text: '10%', isRise: true});
});
