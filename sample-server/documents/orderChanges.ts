import {textOf, type Call} from '../answers';
import {day, now} from '../company/time';
import type {DocumentKind} from './DocumentKind';
import type {Fields, Row} from './KindData';
import {sum} from './sums';

/** What has been changed on sales orders (改单历史). Each order keeps its own changes. */

type Change = {id: number; time: string; name: string} & Fields;

const sumsOf = (order: Fields) => {
  const items = (order.items ?? []) as Fields[];
  const measured = (...priceTypes: string[]) =>
    sum(
      items.filter(({priceType}) => priceTypes.includes(textOf(priceType))),
      'squareNum',
    );
  return {
    cost: Number(order.cost),
    favCost: Number(order.favCost),
    opAmouStr: sum(items, 'amount'),
    areaStr: measured('AREA'),
    circStr: measured('LENG_C'),
    lengStr: measured('LENG_M', 'LENG_W', 'LENG_H'),
  };
};

/** The changes of an order with the latest one, if it has changed any of these sums. */
export function addChange(before: Row, after: Fields, name: unknown): Change[] {
  const changes = (before.changes ?? []) as Change[];
  const [old, current] = [sumsOf(before), sumsOf(after)];
  const changed = (Object.keys(old) as (keyof typeof old)[]).filter((field) => old[field] !== current[field]);
  if (!changed.length) return changes;
  const texts = changed.map((field) => [field, `${old[field]} → ${current[field]}`]);
  const id = before.id * 100 + changes.length;
  return [
    ...changes,
    {...Object.fromEntries(texts), id, time: now(), name: textOf(name), by: current.cost - old.cost},
  ];
}

/** Some customers think again within days. */
export const seedChanges = (index: number, age: number, name: string): Change[] =>
  age < 6 && index % 5 === 0
    ? [{id: index * 100, time: `${day()} 09:15`, name, by: 120, cost: '860 → 980', opAmouStr: '4 → 5'}]
    : [];

/** The changes of the orders that a list request means. Its days are those of the changes. */
export function getChanges(orders: DocumentKind, call: Call) {
  const {startDate, endDate, deptId} = call.sent;
  const [from, until] = [textOf(startDate), textOf(endDate) || '9'];
  const sent = {...call.sent, startDate: undefined, endDate: undefined, departmentId: deptId};
  return orders
    .select({...call, sent})
    .flatMap(({id: billId, billCode, customerName, orderDate, changes = []}) =>
      (changes as Change[])
        .filter(({time}) => time >= from && time.slice(0, 10) <= until)
        .map(({name, ...change}) => ({
          ...change,
          billId,
          billCode,
          customerName,
          orderDate,
          updateName: `${name} ${change.time}`,
        })),
    );
}

/** What they have added to the orders, and what they have taken away. */
export function sumChanges(changes: Fields[]) {
  const [added, removed] = [
    changes.filter(({by}) => Number(by) > 0),
    changes.filter(({by}) => Number(by) < 0),
  ];
  return {addCost: sum(added, 'by'), subCost: -sum(removed, 'by'), incCost: sum(changes, 'by')};
}
