/*
 * Defines loans in both directions as one DocumentKind and makes up its first records. The drawn
 * billType decides who the other party is and, later, which privilege a record falls under. The
 * drawn tally set decides the account, and the age fixes both dates.
 */
import {bankAccounts} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, from, same, until} from './filters';
import {sum} from './sums';

/** Loans that the company gives (资金借出单) and takes (资金借入单). */

const COUNT = 30;

/**
 * The keys are the values of billType, which picks the list: a new direction needs a list here
 * too.
 */
const others = {OUT: ['员工 赵磊', '顺达物流', '隔壁印务'], IN: ['股东 陈总', '浦发银行', '隔壁印务']};

export const ziJin = new DocumentKind({
  path: '/v1/api/loan/bill',
  number: ['billCode', 'JK'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      // Both dates count from this age. With age 40 and a draw of 10, the loan is from day(-40)
      // and due on day(-30), so it can be overdue but is never due before it was given.
      const age = ageAt(index, COUNT, 40);
      const maker = chance.pick(company.staffOf(11));
      const billType = chance.pick(['OUT', 'IN'] as const);
      // Drawn before the record because accountId must be an account of the same tally set.
      const tallySetId = chance.pick([1, 1, 2]);
      return {
        ...madeBy(maker, '冯静', age, chance),
        billType,
        loanDate: day(-age),
        borrower: chance.pick(others[billType]),
        backDate: chance.happens(0.7) ? day(chance.whole(10, 180) - age) : '',
        accountId: bankAccounts.find((account) => account.tallySetId === tallySetId)?.id,
        cost: chance.whole(1, 60) * 1000,
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['临时周转', '预支工资', '']),
        tallySetId,
        accessories: [],
      };
    }),
  search: ['billCode', 'borrower'],
  filters: {
    ...billFilters('loanDate'),
    ...same('billType'),
    backStartDate: [from, 'backDate'],
    backEndDate: [until, 'backDate'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', LOAN_DATE: 'loanDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (loans) => ({count: loans.length, costSum: sum(loans, 'cost')}),
  changeSets: ['accessories'],
  // Lists tell the summary as a remark.
  complete: ({description}) => ({remark: description}),
  listFields: ['remark'],
  // The right depends on the record: LOAN_OUT or LOAN_IN.
  privilege: ({billType}) => `LOAN_${String(billType)}`,
});
