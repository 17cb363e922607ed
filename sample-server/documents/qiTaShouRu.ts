/*
 * Sets up other income: sample documents, the filters on day, cost, type and account, and the
 * totals of a list. The seed stores ids for type, account, department and manager, and references
 * tells how a type id becomes a name.
 */
import {bankAccounts, incomeTypes} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, same} from './filters';
import {sum} from './sums';

/** Other income (其他收入单): money that no sales order has brought in. */

const COUNT = 30;

export const qiTaShouRu = new DocumentKind({
  path: '/v1/api/income/bill',
  number: ['billCode', 'SR'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 60);
      const maker = chance.pick(company.staffOf(11));
      // The set is drawn before the document is built because the bank account below is looked up
      // by it. Both then belong to the same set; 1 comes up about twice as often as 2.
      const tallySetId = chance.pick([1, 1, 2]);
      return {
        ...madeBy(maker, '冯静', age, chance),
        incomeDate: day(-age),
        payerName: chance.pick(['申江废品回收站', '工商银行', '隔壁印务', '']),
        incomeTypeId: chance.pick(incomeTypes).id,
        bankAccountId: bankAccounts.find((account) => account.tallySetId === tallySetId)?.id,
        cost: chance.whole(20, 3000) + chance.pick([0, 0.5]),
        attachFile: chance.happens(0.4) ? `/pictures/work-${index}.png` : '',
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['铝材边角料', '存款利息', '']),
        remark: '',
        tallySetId,
      };
    }),
  search: ['billCode', 'payerName', 'description'],
  filters: {
    ...billFilters('incomeDate'),
    ...same('incomeTypeId bankAccountId'),
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', INCOME_DATE: 'incomeDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  // Both totals come from the rows handed in, so costSum covers the same incomes as count.
  summary: (incomes) => ({count: incomes.length, costSum: sum(incomes, 'cost')}),
  references: {incomeTypeId: [incomeTypes, {typeName: 'typeName'}]},
  privilege: 'INCO',
});
