import {textOf} from '../answers';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {caiGou} from './caiGou';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {sum} from './sums';
import {waiXie} from './waiXie';
import {yeWu} from './yeWu';

/** Adjustments (调账单) of what customers owe and suppliers get. */

const adjusted = {BUSINESS_BILL: yeWu, PURCHASE_BILL: caiGou, COOPER_BILL: waiXie};
type RelType = keyof typeof adjusted;

const startsWith = (wanted: string) => (value: unknown) => textOf(value).startsWith(wanted);

export const tiaoZhang = new DocumentKind({
  path: '/v1/api/adjust/bill',
  number: ['billCode', 'TZ'],
  seed: (company, chance) => {
    const orders = yeWu.rows(company).filter(({examined}) => examined === 'Y');
    const count = 24;
    return Array.from({length: count}, (_, index) => {
      const age = ageAt(index, count, 40);
      const maker = chance.pick(company.staffOf(11));
      const order = chance.pick(orders);
      return {
        ...madeBy(maker, '冯静', age, chance),
        customerId: order.customerId,
        adjustDate: day(-age),
        adjustType: chance.pick(['COLLECT_ADD', 'COLLECT_ABATE']),
        relType: 'BUSINESS_BILL',
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['抹零', '尺寸变更补差价', '']),
        remark: '',
        tallySetId: order.tallySetId,
        items: [
          {
            billId: order.id,
            billCode: order.billCode,
            orderDate: order.orderDate,
            content: order.description,
            totalCost: order.cost,
            remainCost: order.debtCost,
            thisCost: chance.whole(1, 60),
          },
        ],
      };
    });
  },
  search: ['billCode', 'customerName', 'description'],
  filters: {
    ...billFilters('adjustDate'),
    adjustType: [startsWith, 'adjustType'],
    providerId: [(wanted) => (value) => textOf(value) === wanted, 'customerId'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', EST_NAME: 'customerName', ADJUST_DATE: 'adjustDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary(adjustments) {
    const sumOf = (type: string) =>
      sum(
        adjustments.filter(({adjustType}) => adjustType === type),
        'cost',
      );
    return {
      colAddCostSum: sumOf('COLLECT_ADD'),
      colAbateCostSum: sumOf('COLLECT_ABATE'),
      payAddCostSum: sumOf('PAY_ADD'),
      payAbateCostSum: sumOf('PAY_ABATE'),
      purBackAddCostSum: sumOf('PUR_BACK_ADD'),
      purBackAbateCostSum: sumOf('PUR_BACK_ABATE'),
    };
  },
  complete: ({items, customerId}, company) => ({
    // A save names the adjusted bills otherwise than the stored document.
    items: (items as Fields[]).map(({businessBillId, businessBillCode, ...line}) => ({
      ...line,
      billId: businessBillId ?? line.billId,
      billCode: businessBillCode ?? line.billCode,
    })),
    cost: sum(items as Fields[], 'thisCost'),
    customerName: keHu.get(company, customerId)?.customerName ?? '',
  }),
  move({items, relType, adjustType}, by, company) {
    const sign = textOf(adjustType).endsWith('_ABATE') ? -by : by;
    for (const {billId, thisCost} of items as Fields[]) {
      adjusted[relType as RelType].change(company, billId, (bill) => ({
        adjustCost: Number(bill.adjustCost ?? 0) + sign * Number(thisCost),
      }));
    }
  },
  privilege: 'ADJU',
});
