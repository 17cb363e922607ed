import {storehouses} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, same} from './filters';
import {pickMaterials, priceMaterials} from './materials';
import {sum} from './sums';

/** Stock transfers (调拨单). */

const COUNT = 36;

export const diaoBo = new DocumentKind({
  path: '/v1/api/allocate/bill',
  number: ['billCode', 'DB'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 45);
      const keeper = chance.pick(company.staffOf(10));
      const from = chance.pick(storehouses);
      return {
        ...madeBy(keeper, '韩梅', age, chance),
        alloDate: day(-age),
        fromStoId: from.id,
        toStoId: chance.pick(storehouses.filter((storehouse) => storehouse !== from)).id,
        managerId: keeper.id,
        description: chance.pick(['车间补料', '苏州项目用料', '整理库位', '']),
        remark: chance.happens(0.15) ? '用小货车，轻拿轻放' : '',
        tallySetId: chance.pick([1, 1, 2]),
        items: pickMaterials(chance),
      };
    }),
  search: ['billCode', 'fromStoName', 'toStoName'],
  filters: {...billFilters('alloDate'), ...same('fromStoId toStoId'), description: [contains, 'description']},
  sorts: {BILL_CODE: 'billCode', ALLO_DATE: 'alloDate'},
  summary: (rows) => ({count: rows.length, costSum: sum(rows, 'cost')}),
  references: {
    fromStoId: [storehouses, {fromStoName: 'stoName'}],
    toStoId: [storehouses, {toStoName: 'stoName'}],
  },
  events: {TODO: ({examined}) => examined === 'N'},
  complete(bill) {
    const items = priceMaterials(bill.items);
    return {items, cost: sum(items, 'cost')};
  },
  move({items, fromStoId, toStoId}, by, company) {
    company.moveStock(items, toStoId, by);
    company.moveStock(items, fromStoId, by === 1 ? -1 : 1);
  },
  privilege: 'ALLO',
});
