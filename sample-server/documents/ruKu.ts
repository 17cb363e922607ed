/*
 * Sets up stock-in documents. The seed stores ids, amounts and prices; complete works out the
 * costs and finds the supplier's name through nameParty. Search, sorting by cost and the list
 * total rely on these derived fields, while move passes the lines on to the company's stock.
 */
import {inTypes, products, storehouses} from '../company/catalogue';
import {day} from '../company/time';
import {DocumentKind} from './DocumentKind';
import {among, contains, from, same, until} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {nameParty} from './nameParty';
import {round, sum} from './sums';

/** Stock-in documents (入库单). */

const COUNT = 420;

export const ruKu = new DocumentKind({
  path: '/v1/api/in/bill',
  number: ['billCode', 'RK'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      // Ages fall from 200 days at index 0 to 0 at index 419, so the oldest document comes first.
      const age = Math.floor(((COUNT - index) / COUNT) * 200);
      const inDate = day(-age);
      // The chance grows with age: 0.4 today, 0.7 after three days, and from six days on it
      // reaches 1.
      const examined = chance.flag(0.4 + age / 10);
      // Other kinds of party share this list, so it is narrowed to fit the offererType stored
      // below.
      const supplier = chance.pick(keHu.rows(company).filter(({estType}) => estType === 'PROVIDER'));
      return {
        createTime: `${inDate} 09:30`,
        createrName: '韩梅',
        inDate,
        inTypeId: chance.pick(inTypes).id,
        storehouseId: chance.pick(storehouses).id,
        offererType: 'PROVIDER',
        offererId: supplier.id,
        managerId: chance.pick(company.staffOf(10)).id,
        remark: chance.happens(0.2) ? '部分材料外包装破损，已拍照' : '',
        tallySetId: chance.pick([1, 1, 2]),
        examined,
        examinerName: examined === 'Y' ? '韩梅' : '',
        examineTime: examined === 'Y' ? `${inDate} 16:00` : '',
        enabled: chance.happens(0.03) ? 'N' : 'Y',
        items: Array.from({length: chance.whole(1, 5)}, () => {
          const {id: productId, inPric: unitPrice} = chance.pick(products);
          return {productId, unitPrice, amount: chance.whole(1, 40), remark: ''};
        }),
      };
    }),
  search: ['billCode', 'offererName', 'storehouseName'],
  filters: {
    ...same('examined inTypeId storehouseId managerId'),
    tallySetIds: [among, 'tallySetId'],
    remark: [contains, 'remark'],
    startDate: [from, 'inDate'],
    endDate: [until, 'inDate'],
  },
  sorts: {BILL_CODE: 'billCode', IN_DATE: 'inDate', COST: 'cost'},
  summary: (rows) => ({count: rows.length, costSum: sum(rows, 'cost')}),
  listFields: ['cost'],
  detailFields: ['materialCostSum'],
  references: {inTypeId: [inTypes, {inTypeName: 'typeName'}]},
  events: {TODO: ({examined}) => examined === 'N'},
  // Costs are recalculated from amount and price, replacing any that a line brought: 3 pieces at
  // 12.5 cost 37.5.
  complete({items, offererType, offererId}, company) {
    const lines = (items as Fields[]).map((line) => ({
      ...line,
      unit: products.find(({id}) => id === line.productId)?.unit,
      cost: round(Number(line.amount) * Number(line.unitPrice)),
    }));
    // The total adds the rounded line costs, so it agrees with the lines shown.
    const cost = sum(lines, 'cost');
    return {
      items: lines,
      cost,
      materialCostSum: cost,
      offererName: nameParty(company, offererType, offererId),
    };
  },
  // The lines go to the storehouse named in the document; the factor by is handed on unchanged.
  move: ({items, storehouseId}, by, company) => company.moveStock(items, storehouseId, by),
  privilege: 'IN',
});
