/** @jest-environment node */
import {Company} from '../company/Company';
import type {Fields} from './KindData';
import {kinds} from './kinds';
import {songHuo} from './songHuo';
import {yeWu} from './yeWu';

// Field names are plain texts: a wrong one would make a filter find nothing and a sort do nothing.
test.each(Object.entries(kinds))(
  '%s searches, filters and sorts by fields that its documents have',
  (_, kind) => {
    const {search, filters, sorts} = kind.data;
    const used = [...search, ...Object.values(filters).map(([, field]) => field), ...Object.values(sorts)];
    const known = new Set(kind.rows(new Company()).flatMap(Object.keys));
    expect(used.filter((field) => !known.has(field))).toEqual([]);
  },
);

test('no more is delivered than was ordered', () => {
  const company = new Company();
  const delivered = songHuo.rows(company).flatMap(({items, businessBillId}) =>
    (items as Fields[]).map((line) => {
      const ordered = yeWu.get(company, businessBillId)?.items as Fields[];
      const item = ordered.find(({id}) => id === line.businessBillItemId);
      return {delivered: line.currentDeliveryQuantity, known: item?.deliAmount, ordered: item?.amount};
    }),
  );
  expect(delivered.length).toBeGreaterThan(50);
  expect(
    delivered.filter((line) => line.delivered !== line.known || Number(line.known) > Number(line.ordered)),
  ).toEqual([]);
});
