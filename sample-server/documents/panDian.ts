/*
 * Sets up stock counts, from sample data to filters and the details of their lines. The seed
 * stores ids and amounts, and complete adds what the catalogue knows of each material. No single
 * field holds the state: stateOf works it out from two flags when the stat filter asks.
 */
import {products, storehouses} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {is} from './filters';
import type {Fields} from './KindData';
import {pickMaterials} from './materials';

/** Stock counts (盘点单). */

const COUNT = 24;

/**
 * Completed outranks examined, so a bill with both flags is COMP and not EXAM.
 */
const stateOf = ({completed, examined}: Fields) =>
  completed === 'Y' ? 'COMP' : examined === 'Y' ? 'EXAM' : 'UN_EXAM';

/** A line names its material; the rest is known of it. Nothing is counted before the goods are in hand. */
function tellMaterial(line: Fields) {
  // The spread order matters: amount 0 gives way to an amount in the line, while unit, type and
  // price from the catalogue replace whatever the line brought. An unknown product leaves them
  // undefined.
  const {unit, typeName, productTypeId, inPric} = products.find(({id}) => id === line.productId) ?? {};
  return {amount: 0, ...line, unit, productTypeId, materialType: typeName, unitPrice: inPric};
}

export const panDian = new DocumentKind({
  path: '/v1/api/check/bill',
  number: ['billCode', 'PD'],
  seed: (company, chance) =>
    Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 45);
      const keeper = chance.pick(company.staffOf(10));
      const made = madeBy(keeper, '韩梅', age, chance);
      // Only an examined count older than 4 days is completed, so its completion day, one after
      // the check day, is in the past.
      const completed = made.examined === 'Y' && age > 4 ? 'Y' : 'N';
      return {
        ...made,
        checkDate: day(-age),
        stoId: chance.pick(storehouses).id,
        managerId: keeper.id,
        remark: chance.happens(0.2) ? '月底例行盘点' : '',
        tallySetId: chance.pick([1, 1, 2]),
        completed,
        completeName: completed === 'Y' ? keeper.stafferName : '',
        completeTime: completed === 'Y' ? `${day(1 - age)} 17:20` : '',
        items: pickMaterials(chance).map((line) => (completed === 'Y' ? line : {...line, amount: 0})),
      };
    }),
  search: ['billCode', 'stoName'],
  filters: {
    ...billFilters('checkDate'),
    storehouseId: [is, 'stoId'],
    stat: [(wanted) => (_, bill) => stateOf(bill) === wanted, 'completed'],
  },
  sorts: {BILL_CODE: 'billCode', CHEC_DATE: 'checkDate'},
  summary: (rows) => ({count: rows.length}),
  defaults: {completed: 'N'},
  references: {stoId: [storehouses, {stoName: 'stoName'}]},
  events: {TODO: ({examined}) => examined === 'N'},
  complete: ({items}) => ({items: (items as Fields[]).map(tellMaterial)}),
  privilege: 'CHEC',
});
