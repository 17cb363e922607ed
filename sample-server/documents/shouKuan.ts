import {textOf} from '../answers';
import {bankAccounts} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, bundle, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, is} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {round, sum} from './sums';
import {yeWu} from './yeWu';

/** Receipts (收款单): what a customer has paid for some orders. */

const inLines = (field: string) => (wanted: string) => (lines: unknown) =>
  (lines as Fields[]).some((line) => textOf(line[field]).includes(wanted));

export const shouKuan = new DocumentKind({
  path: '/v1/api/receive/bill',
  number: ['billCode', 'SK'],
  seed: (company, chance) => {
    const orders = latestOrders(company, 80, 45, ({collected}) => collected === 'Y').map(({order}) => order);
    return bundle(orders, 'customerId', 3).map((paid, index, all) => {
      const [{customerId, tallySetId}] = paid;
      const age = ageAt(index, all.length, 45);
      const maker = chance.pick(company.staffOf(11));
      return {
        ...madeBy(maker, '冯静', age, chance),
        estId: customerId,
        receiveDate: day(-age),
        accountId: bankAccounts.find((account) => account.tallySetId === tallySetId)?.id,
        departmentId: maker.departmentId,
        managerId: maker.id,
        description: chance.pick(['货款', '尾款', '']),
        remark: '',
        tallySetId,
        accessories: [],
        items: paid.map((order) => ({
          businessBillId: order.id,
          businessBillCode: order.billCode,
          linkman: order.linkman,
          content: order.description,
          orderDate: order.orderDate,
          totalCost: order.cost,
          thisCost: order.cost,
          favCost: 0,
          collCost: 0,
          managerName: order.managerName,
        })),
      };
    });
  },
  search: ['billCode', 'estName', 'description'],
  filters: {
    ...billFilters('receiveDate'),
    bankAccountId: [is, 'accountId'],
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    description: [contains, 'description'],
    businessBillCode: [inLines('businessBillCode'), 'items'],
    content: [inLines('content'), 'items'],
  },
  sorts: {BILL_CODE: 'billCode', EST_NAME: 'estName', RECEIVE_DATE: 'receiveDate'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (receipts) => ({count: receipts.length, costSum: sum(receipts, 'cost')}),
  complete({items, estId, remark}, company) {
    const lines = (items as Fields[]).map((line) => {
      // The short form for a single order has no remark. It grants nothing, but repeats what was let off before.
      const favCost = remark === undefined ? 0 : Number(line.favCost);
      const remainCost = Number(line.totalCost) - Number(line.collCost) - Number(line.thisCost) - favCost;
      return {...line, favCost, remainCost: round(remainCost)};
    });
    return {
      items: lines,
      cost: sum(lines, 'thisCost'),
      estName: keHu.get(company, estId)?.customerName ?? '',
    };
  },
  move({items}, by, company) {
    for (const {businessBillId, thisCost, favCost} of items as Fields[]) {
      yeWu.change(company, businessBillId, (order) => ({
        collectedCost: Number(order.collectedCost) + by * Number(thisCost),
        favCost: round(Number(order.favCost) + by * Number(favCost)),
      }));
    }
  },
  privilege: 'RECE',
});
