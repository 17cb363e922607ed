/** @jest-environment node */
import {Company} from '../company/Company';
import {kinds} from './kinds';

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
