/*
 * Sets up receipts for outsourced work. Each points to an order of waiXie, and its lines point to
 * items of that order. The seed derives receipts from orders that already have goods back,
 * complete fetches names and quantities from the order, and move writes received quantities back
 * to it. That last step relies on the line shape that complete produces.
 */
import {textOf} from '../answers';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains} from './filters';
import type {Fields} from './KindData';
import {round, sum} from './sums';
import {waiXie} from './waiXie';

/** Outsourced receipts (外协收货单): what has come back of outsourcing orders. */

export const shouHuo = new DocumentKind({
  path: '/v1/api/gather/bill',
  number: ['gatherBillCode', 'WS'],
  // One receipt stands for all that has come back of an order. Index and length are those of the
  // filtered list, so the ages spread over the receipts actually made.
  seed: (company, chance) =>
    waiXie
      .rows(company)
      .filter(({gathered}) => gathered !== 'N')
      .map((order, index, {length}) => {
        const age = ageAt(index, length, 30);
        const maker = chance.pick(company.staffOf(6, 10));
        return {
          ...madeBy(maker, '刘伟', age, chance),
          managerId: maker.id,
          cooperBillId: order.id,
          linkman: order.linkman,
          phone: order.phone,
          gatherDate: day(-age),
          description: order.description,
          remark: order.gatherRequire,
          tallySetId: order.tallySetId,
          accessories: [],
          items: (order.items as Fields[])
            .filter(({gatheredAmount}) => Number(gatheredAmount) > 0)
            .map(({id, gatheredAmount}) => ({cooperBillItemId: id, amount: gatheredAmount})),
        };
      }),
  search: ['gatherBillCode', 'cooperator'],
  filters: {
    ...billFilters('gatherDate'),
    cooperBillCode: [contains, 'cooperBillCode'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'gatherBillCode', EST_NAME: 'cooperator', GATHER_DATE: 'gatherDate'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (receipts) => ({billCount: receipts.length}),
  complete({items, cooperBillId}, company) {
    const order = waiXie.get(company, cooperBillId);
    // Seeded lines carry amount, others currentGatherQuantity; both end up under the latter name,
    // which the sum and move read. Anything not listed here is dropped from the line.
    const lines = (items as Fields[]).map(({id, cooperBillItemId, amount, currentGatherQuantity}) => {
      // If the order or item is not found, the descriptive fields stay undefined but the quantity
      // is kept.
      const item = ((order?.items ?? []) as Fields[]).find((one) => one.id === cooperBillItemId);
      return {
        id,
        cooperBillItemId,
        makeTypeName: item?.makeTypeName,
        content: item?.finishedContent,
        productName: item?.productName,
        specification: item?.specification,
        makeRequire: item?.makeRequire,
        cooperQuantity: item?.amount,
        currentGatherQuantity: amount ?? currentGatherQuantity,
      };
    });
    return {
      items: lines,
      currentGatherProjectTotalQuantity: sum(lines, 'currentGatherQuantity'),
      cooperBillCode: textOf(order?.cooperBillCode),
      cooperator: order?.cooperator,
      address: order?.address,
      billCode: undefined,
    };
  },
  // Adds the received quantities to the order's items, multiplied by the factor by. With 4
  // gathered and a line of 3, a factor of 1 gives 7 and a factor of -1 gives 1.
  move({items, cooperBillId}, by, company) {
    const cameBack = new Map(
      (items as Fields[]).map((line) => [line.cooperBillItemId, by * Number(line.currentGatherQuantity)]),
    );
    // Items without a line here add 0, and a missing gatheredAmount counts as 0, so they do not
    // become NaN.
    waiXie.change(company, cooperBillId, (order) => ({
      items: (order.items as Fields[]).map((item) => ({
        ...item,
        gatheredAmount: round(Number(item.gatheredAmount ?? 0) + (cameBack.get(item.id) ?? 0)),
      })),
    }));
  },
  privilege: 'GATH',
});
