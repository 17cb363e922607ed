import {noteTypes} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, bundle, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, is, same} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {round, sum} from './sums';
import {yeWu} from './yeWu';

/** Invoices (开票单): for some orders of a customer, or for an amount. */

/** What a customer's invoices are made out to. */
const addressedTo = (customer: Fields | undefined) => ({
  customerId: customer?.id,
  compName: customer?.customerName,
  compCode: customer?.invoCode,
  compAddr: customer?.invoAddr,
  bankCode: customer?.invoBankCode,
  bankName: customer?.invoBankName,
});

export const kaiPiao = new DocumentKind({
  path: '/v1/api/invo/bill',
  number: ['billCode', 'KP'],
  seed: (company, chance) => {
    const orders = latestOrders(company, 60, 45, ({invoed}) => invoed === 'Y').map(({order}) => order);
    return bundle(orders, 'customerId', 2).map((billed, index, all) => {
      const [{customerId, tallySetId}] = billed;
      const age = ageAt(index, all.length, 45);
      const maker = chance.pick(company.staffOf(11));
      const isForOrders = chance.happens(0.8);
      const cost = isForOrders ? sum(billed, 'cost') : chance.whole(2, 60) * 100;
      return {
        ...madeBy(maker, '冯静', age, chance),
        ...addressedTo(keHu.get(company, customerId)),
        billType: isForOrders ? 'BUSI' : 'OTHE',
        invoDate: day(-age),
        ntId: chance.pick([2, 3]),
        invoCode: `0310024${chance.whole(10_000, 99_999)}`,
        invoNo: `${chance.whole(10_000_000, 99_999_999)}`,
        cost,
        notesCost: round(cost * chance.pick([0, 0.5, 1])),
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['标识制作费', '安装服务费', '']),
        remark: '',
        tallySetId,
        accessories: [{fileName: '发票.pdf', filePath: '/files/invoice.pdf'}],
        items: (isForOrders ? billed : []).map((order) => ({
          businessBillId: order.id,
          businessBillCode: order.billCode,
          content: order.description,
          orderDate: order.orderDate,
          linkman: order.linkman,
          totalCost: order.cost,
          remainCost: order.cost,
          thisCost: order.cost,
        })),
      };
    });
  },
  search: ['billCode', 'customerName', 'description'],
  filters: {
    ...billFilters('invoDate'),
    ...same('customerId'),
    noteTypeId: [is, 'ntId'],
    received: [(wanted) => (value) => wanted === 'A' || value === wanted, 'received'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', EST_NAME: 'customerName', INVO_DATE: 'invoDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (invoices) => ({count: invoices.length, costSum: sum(invoices, 'cost')}),
  references: {ntId: [noteTypes, {invoName: 'typeName'}]},
  defaults: {notesCost: 0},
  complete({items, billType, cost, notesCost, customerId}, company) {
    const total = billType === 'BUSI' ? sum(items as Fields[], 'thisCost') : Number(cost);
    return {
      items: (items as Fields[]).map((line) => ({
        ...line,
        // A save gives the day as a text; the documents tell it in milliseconds.
        orderDate:
          typeof line.orderDate === 'string' ? Date.parse(`${line.orderDate}T00:00`) : line.orderDate,
      })),
      cost: total,
      received: Number(notesCost) >= total ? 'Y' : 'N',
      customerName: keHu.get(company, customerId)?.customerName ?? '',
    };
  },
  move({items}, by, company) {
    for (const {businessBillId, thisCost} of items as Fields[]) {
      yeWu.change(company, businessBillId, (order) => {
        const invoCost = round(Number(order.invoCost) + by * Number(thisCost));
        if (invoCost <= 0) return {invoCost, invoed: 'N'};
        return {invoCost, invoed: invoCost < Number(order.cost) ? 'P' : 'Y'};
      });
    }
  },
  privilege: 'INVO',
});
