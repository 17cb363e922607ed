import {stafferOf} from '../answers';
import {bankAccounts, feeTypes} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, is} from './filters';
import type {Fields} from './KindData';
import {sum} from './sums';

/** Expenses (费用单): what the company has spent for itself, mostly for some order. */

const COUNT = 60;

export const feiYong = new DocumentKind({
  path: '/v1/api/fee/bill',
  number: ['billCode', 'FY'],
  seed: (company, chance) => {
    const orders = latestOrders(company, COUNT, 60, ({examined}) => examined === 'Y');
    return Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 45);
      const maker = chance.pick(company.staffOf(2, 3, 4, 6, 9, 10, 11));
      const tallySetId = chance.pick([1, 1, 2]);
      return {
        ...madeBy(maker, '冯静', age, chance),
        feeDate: day(-age),
        receiverName: chance.pick(['中国石化浦东加油站', '顺达物流', '晨光文具', '滴滴出行', '']),
        accountId: bankAccounts.find((account) => account.tallySetId === tallySetId)?.id,
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['现场安装补料', '客户拜访', '月度报销', '']),
        remark: '',
        tallySetId,
        accessories: [],
        items: Array.from({length: chance.whole(1, 3)}, () => {
          const order = chance.happens(0.5) ? chance.pick(orders).order : undefined;
          return {
            feeTypeId: chance.pick(feeTypes).id,
            cost: chance.whole(10, 900) + chance.pick([0, 0.5, 0.8]),
            businessBillId: order?.id ?? 0,
            businessBillCode: order?.billCode ?? '',
            remark: chance.happens(0.2) ? '发票后补' : '',
          };
        }),
      };
    });
  },
  search: ['billCode', 'receiverName', 'description'],
  filters: {
    ...billFilters('feeDay'),
    bankAccountId: [is, 'accountId'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', FEE_DATE: 'feeDate', COST: 'cost'},
  events: {
    TODO: ({examined}) => examined === 'N',
    MINE: ({createrId}, call) => createrId === stafferOf(call)?.id,
  },
  lists: {'my/list': 'MINE'},
  summary: (expenses) => ({count: expenses.length, costSum: sum(expenses, 'cost')}),
  changeSets: ['accessories'],
  references: {feeTypeId: [feeTypes, {feeTypeName: 'typeName'}]},
  // A save gives the day as a text; the documents tell it in milliseconds.
  complete({items, feeDate, feeDay}) {
    const date = typeof feeDate === 'string' ? feeDate : feeDay;
    return {feeDay: date, feeDate: Date.parse(`${String(date)}T00:00`), cost: sum(items as Fields[], 'cost')};
  },
  privilege: 'FEE',
});
