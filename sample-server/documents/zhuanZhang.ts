/*
 * Defines money moved between two of the company's accounts as one DocumentKind and makes up its
 * first records. The seed draws an age, a maker and a direction for each record. Filters, sorts,
 * summary and references then name the fields set there, so a field renamed in the seed has to be
 * renamed in them too. The seed stores account ids, and `references` ties these to bankAccounts
 * for the names.
 */
import {bankAccounts} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, same} from './filters';
import {sum} from './sums';

/** Transfers and withdrawals (转账取款单) between the company's own accounts. */

const COUNT = 24;

export const zhuanZhang = new DocumentKind({
  path: '/v1/api/transfer/bill',
  number: ['billCode', 'ZZ'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      // The same age goes to madeBy and into transferDate, so the two can't drift apart.
      const age = ageAt(index, COUNT, 60);
      const maker = chance.pick(company.staffOf(11));
      // Both ids come from one draw, so a transfer never has the same account at both ends.
      const [from, to] = chance.happens(0.7) ? [1, 4] : [4, 1]; // between the bank and the till
      return {
        ...madeBy(maker, '冯静', age, chance),
        transferDate: day(-age),
        fromAccountId: from,
        toAccountId: to,
        cost: chance.whole(1, 40) * 500,
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['提取备用金', '营业款存入', '']),
        tallySetId: 1,
        accessories: [],
      };
    }),
  search: ['billCode', 'description'],
  filters: {
    ...billFilters('transferDate'),
    ...same('fromAccountId toAccountId'),
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', TRANSFER_DATE: 'transferDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (transfers) => ({count: transfers.length, costSum: sum(transfers, 'cost')}),
  changeSets: ['accessories'],
  references: {
    fromAccountId: [bankAccounts, {fromBankName: 'bankName', fromAccountName: 'accountName'}],
    toAccountId: [bankAccounts, {toBankName: 'bankName', toAccountName: 'accountName'}],
  },
  // Lists tell the summary as a remark.
  complete: ({description}) => ({remark: description}),
  listFields: ['remark'],
  privilege: 'TRAN',
});
