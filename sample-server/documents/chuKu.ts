import {outTypes, storehouses, workCenters} from '../company/catalogue';
import {day} from '../company/time';
import {billFilters, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {same} from './filters';
import type {Fields, Row} from './KindData';
import {lingLiao} from './lingLiao';
import {pickMaterials, priceMaterials} from './materials';
import {nameParty} from './nameParty';
import {round, sum} from './sums';
import {yeWu} from './yeWu';

/** Stock-out documents (出库单). */

/** How much of a requisition's line has been issued, and with that of the whole. */
function issue(requisition: Row, issued: Fields[], by: 1 | -1) {
  const items = (requisition.items as Fields[]).map((item) => {
    const amounts = issued.filter(({gsItemId}) => gsItemId === item.id).map(({amount}) => Number(amount));
    return {
      ...item,
      amountOut: round(amounts.reduce((out, amount) => out + by * amount, Number(item.amountOut))),
    };
  });
  const isWhole = items.every((item) => item.amountOut >= Number((item as Fields).amount));
  const isBegun = items.some(({amountOut}) => amountOut > 0);
  return {items, outed: isWhole ? 'A' : isBegun ? 'Y' : 'N'};
}

export const chuKu = new DocumentKind({
  path: '/v1/api/out/bill',
  number: ['billCode', 'CK'],
  seed: (company, chance) =>
    latestOrders(company, 80, 40, ({examined}) => examined === 'Y').map(({order, age}) => {
      const keeper = chance.pick(company.staffOf(10));
      return {
        ...madeBy(keeper, '韩梅', age, chance),
        outDate: day(-age),
        outTypeId: chance.pick(outTypes).id,
        storehouseId: chance.pick(storehouses).id,
        requirerType: 'WORK_CENTER',
        requirerId: chance.pick(workCenters).id,
        businessBillId: chance.happens(0.7) ? order.id : 0,
        managerId: keeper.id,
        departmentId: keeper.departmentId,
        remark: chance.happens(0.15) ? '边角料请退回仓库' : '',
        tallySetId: order.tallySetId,
        items: pickMaterials(chance),
      };
    }),
  search: ['billCode', 'businessBillCode', 'requirerName', 'stoName'],
  filters: {...billFilters('outDate'), ...same('outTypeId storehouseId')},
  sorts: {BILL_CODE: 'billCode', OUT_DATE: 'outDate', COST: 'cost'},
  summary: (rows) => ({count: rows.length, costSum: sum(rows, 'cost')}),
  references: {
    outTypeId: [outTypes, {outTypeName: 'typeName'}],
    storehouseId: [storehouses, {stoName: 'stoName'}],
  },
  events: {TODO: ({examined}) => examined === 'N'},
  complete(bill, company) {
    const order = yeWu.get(company, bill.businessBillId);
    const items = priceMaterials(bill.items);
    return {
      items,
      cost: sum(items, 'cost'),
      requirerName: nameParty(company, bill.requirerType, bill.requirerId),
      businessBillCode: order?.billCode ?? '',
      estName: order?.customerName ?? '',
    };
  },
  move({gsId, items, storehouseId}, by, company) {
    company.moveStock(items, storehouseId, by === 1 ? -1 : 1);
    lingLiao.change(company, gsId, (requisition) => issue(requisition, items as Fields[], by));
  },
  privilege: 'OUT',
});
