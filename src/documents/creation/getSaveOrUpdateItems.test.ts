import {getSaveOrUpdateItems} from './getSaveOrUpdateItems';

const stored = [
  {id: 1, amount: 10},
  {id: 2, amount: 20},
  {id: 3, amount: 30},
];

test.each([
  [
    'kept lines come first, changed or not, then new ones, then deleted ones as they were',
    [{amount: 4}, {id: 3, amount: 30}, {id: 0, amount: 5}, {id: 1, amount: 11}],
    ['EDIT 3: 30', 'EDIT 1: 11', 'NEW undefined: 4', 'NEW 0: 5', 'DELETE 2: 20'],
  ],
  [
    'a line that the document no longer has is left out',
    [...stored, {id: 9, amount: 1}],
    ['EDIT 1: 10', 'EDIT 2: 20', 'EDIT 3: 30'],
  ],
])('%s', (_, edited, expected) => {
  const changes = getSaveOrUpdateItems<{id?: number; amount: number}>(stored, edited);
  expect(changes.map(({operType, id, amount}) => `${operType} ${id}: ${amount}`)).toEqual(expected);
});
