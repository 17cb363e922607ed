import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {stafferOf, textOf, type Answers, type Call} from './answers';
import {baoJia} from './documents/baoJia';
import {keHu} from './documents/keHu';
import type {Row} from './documents/KindData';
import {sum} from './documents/sums';
import {yeWu} from './documents/yeWu';

/** The sales indicators of the home screen. */

const DAY = 86_400_000;
const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The period asked for, the one of the same length before it, and the same one a year ago. */
function periodsOf({sent}: Call) {
  const [start, end] = [Date.parse(textOf(sent.startDate)), Date.parse(textOf(sent.endDate))];
  const period = (from: number, to: number) => [dayOf(from), dayOf(to)] as const;
  return {
    now: period(start, end),
    before: period(2 * start - end - DAY, start - DAY),
    yearAgo: period(start - 365 * DAY, end - 365 * DAY),
  };
}

function figuresOf(call: Call, [start, end]: readonly [string, string]) {
  const tallySets = textOf(call.sent.tallySetIds).split(',');
  const isWithin = (date: unknown) => textOf(date) >= start && textOf(date).slice(0, 10) <= end;
  const isOwn = ({managerId}: Row) => call.sent.roleType !== 'XSY' || managerId === stafferOf(call)?.id;
  const orders = yeWu
    .rows(call.company)
    .filter(({tallySetId}) => tallySets.includes(textOf(tallySetId)))
    .filter((order) => order.examined === 'Y' && isWithin(order.orderDate) && isOwn(order));
  const quotations = baoJia
    .rows(call.company)
    .filter((quotation) => isWithin(quotation.orderDate) && isOwn(quotation));
  return {
    customers: new Set(orders.map(({customerId}) => customerId)).size,
    deals: orders.length,
    newCustomers: keHu.rows(call.company).filter(({createTime}) => isWithin(createTime)).length,
    debt: sum(orders, 'debtCost'),
    sales: sum(orders, 'cost'),
    repaid: sum(orders, 'collectedCost'),
    quotations: quotations.filter(({stat}) => stat === 'QUOT').length,
    doneShare: quotations.filter(({stat}) => stat === 'DONE').length / (quotations.length || 1),
  };
}

const change = (now: number, before: number) => (before ? (now - before) / before : now && 1);

export const homeIndicatorAnswers: Answers = {
  [`POST ${ServerEndpoints.XiaoShouZhiBiaoChart}`]: (call) => {
    const periods = periodsOf(call);
    const now = figuresOf(call, periods.now);
    const before = figuresOf(call, periods.before);
    return {
      orderCustomerCount: now.customers,
      lastOrderCustomerCountRatio: change(now.customers, before.customers),
      dealCount: now.deals,
      lastDealCountRatio: change(now.deals, before.deals),
      addCustomerCount: now.newCustomers,
      lastAddCustomerCountRatio: change(now.newCustomers, before.newCustomers),
      debtAmountSum: now.debt,
      lastDebtAmountSumRatio: change(now.debt, before.debt),
      saleAmountSum: now.sales,
      lastSaleAmountSumRatio: change(now.sales, before.sales),
      repaymentAmountSum: now.repaid,
      lastRepaymentAmountSumRatio: change(now.repaid, before.repaid),
      quotBillCount: now.quotations,
      lastQuotBillCountRatio: change(now.quotations, before.quotations),
      quotDoneBillCountRatio: now.doneShare,
      lastQuotDoneBillCountRatio: before.doneShare,
      incomeAchievementRatio: 0.9,
      hisSameIncomeAchievementRatio: 0.8,
      incomeSameAddRatio: change(now.sales, figuresOf(call, periods.yearAgo).sales),
      incomeRingAddRatio: change(now.sales, before.sales),
    };
  },
};
