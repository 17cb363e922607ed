import {textOf} from '../answers';
import type {Company} from '../company/Company';
import {day} from '../company/time';
import {ageAt, billFilters, bundle, madeBy} from './bills';
import {caiGou, signOf} from './caiGou';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, is, same} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {sum} from './sums';
import {waiXie} from './waiXie';

/** Payments (付款单) to a supplier for purchases, or to an outsourcing supplier for orders. */

/** By `payType`, the bills that are paid, and what they call their number, date and party. */
const payables = {
  PURCHASE: {kind: caiGou, code: 'billCode', date: 'purchaseDate', party: 'providerId'},
  COOPER: {kind: waiXie, code: 'cooperBillCode', date: 'cooperDate', party: 'cooperatorId'},
};
type PayType = keyof typeof payables;

function paidBills(company: Company, payType: PayType) {
  const {kind, code, date, party} = payables[payType];
  const bills = kind.rows(company).filter(({paied}) => paied === 'Y');
  return bundle(bills, party, 2).map((paid) => ({
    payType,
    receiverId: paid[0][party],
    tallySetId: paid[0].tallySetId,
    accountId: paid[0].bankAccountId,
    items: paid.map((bill) => ({
      purchaseBillId: bill.id,
      purchaseBillCode: bill[code],
      content: bill.description,
      purchaseDate: textOf(bill[date]).slice(0, 10),
      totalCost: bill.cost,
      remainCost: bill.cost,
      thisCost: signOf(bill) * Number(bill.cost),
      tallySetId: bill.tallySetId,
      estaId: bill[party],
    })),
  }));
}

export const fuKuan = new DocumentKind({
  path: '/v1/api/pay/bill',
  number: ['billCode', 'FK'],
  seed: (company, chance) =>
    [...paidBills(company, 'PURCHASE'), ...paidBills(company, 'COOPER')].map((payment, index, all) => {
      const age = ageAt(index, all.length, 40);
      const maker = chance.pick(company.staffOf(11));
      return {
        ...payment,
        ...madeBy(maker, '冯静', age, chance),
        payDate: day(-age),
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['货款', '加工费', '']),
        remark: '',
        estaBa: `工商银行 6222 **** ${chance.whole(1000, 9999)}`,
        accessories: [],
      };
    }),
  search: ['billCode', 'estName', 'description'],
  filters: {
    ...billFilters('payDate'),
    ...same('payType receiverId'),
    providerId: [is, 'receiverId'],
    bankAccountId: [is, 'accountId'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', PAY_DATE: 'payDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (payments) => ({count: payments.length, costSum: sum(payments, 'cost')}),
  changeSets: ['accessories'],
  complete: ({items, receiverId}, company) => ({
    cost: sum(items as Fields[], 'thisCost'),
    estName: keHu.get(company, receiverId)?.customerName ?? '',
  }),
  move({items, payType}, by, company) {
    for (const {purchaseBillId, thisCost} of items as Fields[]) {
      payables[payType as PayType].kind.change(company, purchaseBillId, (bill) => ({
        paiedCost: Number(bill.paiedCost) + by * signOf(bill) * Number(thisCost),
      }));
    }
  },
  privilege: 'PAY',
});
