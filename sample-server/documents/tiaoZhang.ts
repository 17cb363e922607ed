import {textOf} from '../answers';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {caiGou} from './caiGou';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, is} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {sum} from './sums';
import {waiXie} from './waiXie';
import {yeWu} from './yeWu';

/** Adjustments (调账单) of what customers owe and suppliers get. */

const adjusted = {BUSINESS_BILL: yeWu, PURCHASE_BILL: caiGou, COOPER_BILL: waiXie};
type RelType = keyof typeof adjusted;

/** Lists can also ask for all adjustments of one kind of bills. */
const groups: Record<string, RelType> = {
  BUSI_: 'BUSINESS_BILL',
  PURC_: 'PURCHASE_BILL',
  COOP_: 'COOPER_BILL',
};

export const tiaoZhang = new DocumentKind({
  path: '/v1/api/adjust/bill',
  number: ['billCode', 'TZ'],
  seed: (company, chance) => {
    const orders = yeWu.rows(company).filter(({examined}) => examined === 'Y');
    const purchases = caiGou.rows(company).filter(({billType}) => billType === 'BUY');
    const count = 32;
    return Array.from({length: count}, (_, index) => {
      const age = ageAt(index, count, 40);
      const maker = chance.pick(company.staffOf(11));
      const isOrder = chance.happens(0.7);
      const bill = chance.pick(isOrder ? orders : purchases);
      return {
        ...madeBy(maker, '冯静', age, chance),
        customerId: isOrder ? bill.customerId : bill.providerId,
        adjustDate: day(-age),
        adjustType: (isOrder ? 'COLLECT' : 'PAY') + chance.pick(['_ADD', '_ABATE']),
        relType: isOrder ? 'BUSINESS_BILL' : 'PURCHASE_BILL',
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['抹零', '尺寸变更补差价', '']),
        remark: '',
        tallySetId: bill.tallySetId,
        items: [
          {
            billId: bill.id,
            billCode: bill.billCode,
            orderDate: isOrder ? bill.orderDate : bill.purchaseDate,
            content: bill.description,
            totalCost: bill.cost,
            remainCost: bill.debtCost,
            thisCost: chance.whole(1, 60),
          },
        ],
      };
    });
  },
  search: ['billCode', 'customerName', 'description'],
  filters: {
    ...billFilters('adjustDate'),
    adjustType: [
      (wanted) => (value, row) => (groups[wanted] ? row.relType === groups[wanted] : value === wanted),
      'adjustType',
    ],
    providerId: [is, 'customerId'],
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
