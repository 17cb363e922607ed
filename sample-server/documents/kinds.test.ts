/** @jest-environment node */
import {Company} from '../company/Company';
import type {Fields} from './KindData';
import {kinds} from './kinds';
import {songHuo} from './songHuo';
import {waiXie} from './waiXie';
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

test.each([
  ['delivered', songHuo, 'currentDeliveryQuantity', 'deliAmount'],
  ['given to others', waiXie, 'amount', 'coopAmount'],
] as const)('no more is %s than was ordered, and the order knows it', (_, kind, amount, known) => {
  const company = new Company();
  const ordered = new Map(
    yeWu.rows(company).flatMap(({items}) => (items as Fields[]).map((item) => [item.id, item])),
  );
  const lines = kind.rows(company).flatMap(({items}) => items as Fields[]);
  expect(lines.length).toBeGreaterThan(45);
  const wrong = lines.filter((line) => {
    const item = ordered.get(line.businessBillItemId);
    return line[amount] !== item?.[known] || Number(line[amount]) > Number(item?.amount);
  });
  expect(wrong).toEqual([]);
});
