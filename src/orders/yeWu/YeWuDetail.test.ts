import {OperationService} from '@/core/state/OperationService';
import type {GenericDetailItem, SectionHeader} from '@/documents/details/GenericDetail';
import type {BusinessOrder} from './BusinessOrder';
import {YeWuDetail} from './YeWuDetail';

const order: BusinessOrder = {
  id: 7,
  billCode: 'YW7',
  customerName: 'Lamp & Co.',
  linkman: 'Wang',
  examined: 'Y',
  urge: 'Y',
  billType: 'R',
  cost: 125,
  taxCost: 0,
  favCost: 5,
  collectedCost: 25,
  debtCost: 100,
  imprest: 30,
  wcId: 4,
  items: [{id: 1, makeTypeName: 'Sign', cost: 130, unitPrice: 65, squareNum: 2}, {id: 2}],
};

const readHeader = (header?: SectionHeader) =>
  header?.type === 'titleDesc' ? [header.title + (header.desc ?? '')] : [];

function readRow(row: GenericDetailItem): (string | undefined)[] {
  switch (row.type) {
    case 'BaseInfo':
      return [
        row.title,
        ...(row.texts ?? []).map(({value}) => value),
        ...(row.badges ?? []).map(({value}) => value),
      ];
    case 'Amount':
      return (row.items ?? []).map(({title, amount}) => `${title} ${amount}`);
    case 'ProjectDetail':
      return [row.title, row.desc, ...(row.items ?? []).map((line) => line.title)];
    case 'TitleDesc':
      return [row.title + row.desc];
    default:
      return [row.type];
  }
}

/** Each card of the detail as one line of texts. */
const read = (record: BusinessOrder) =>
  new YeWuDetail()
    .documentToGenericDetail({...record, documentKey: ''})
    .sections.map(({header, data}) =>
      [...readHeader(header), ...data.flatMap(readRow)].filter(Boolean).join(' | '),
    );

const hideCosts = () =>
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: '', enabled: 'Y'}], false);

test('the subtotal is that of the items, and amounts of 0 are not shown', () => {
  OperationService.load([], true);
  expect(read(order)).toEqual([
    'Lamp & Co. | Unspecified Area | Wang | Examined | Urgent | Rework',
    'Discount 5 | Order Amount 125 | Collected 25 | Debt 100',
    'Order Details：Subtotal：¥130 | Sign | Amount：¥130 | Quantity： | Unit Price：',
    'Work Center：id:4',
    'Prepayment：¥30',
  ]);
});

test('who may not see costs sees the same order without money', () => {
  hideCosts();
  expect(read(order)).toEqual([
    'Lamp & Co. | Unspecified Area | Wang | Examined | Urgent | Rework',
    'Order Details： | Sign | Quantity：',
    'Work Center：id:4',
  ]);
});

test('nobody owes for an order that is not examined, and one without items has no list of them', () => {
  OperationService.load([], true);
  expect(read({...order, examined: 'N', items: []})).toEqual([
    'Lamp & Co. | Unspecified Area | Wang | Not Examined | Urgent | Rework',
    'Discount 5 | Order Amount 125 | Collected 25',
    'Work Center：id:4',
    'Prepayment：¥30',
  ]);
});
