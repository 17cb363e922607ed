import {page, Refusal, stafferOf, textOf, type Call} from '../answers';
import {processes, workCenters} from '../company/catalogue';
import {day, now} from '../company/time';
import type {Company} from '../company/Company';
import {DocumentKind} from './DocumentKind';
import {among, contains, from, is, same, shares, until} from './filters';
import {keHu} from './keHu';
import type {Fields, Row} from './KindData';
import {seedOrders} from './seedOrders';
import {addChange, getChanges, sumChanges} from './orderChanges';
import {round, settle, sum} from './sums';

/** Sales orders (业务单). */

const centimetres: Record<string, number> = {m: 100, cm: 1, mm: 0.1};

/** What an item's price is multiplied with: pieces, square metres, or centimetres of a side. */
function quantityOf({lengthType, priceType, width, height, amount}: Fields) {
  const scale = centimetres[textOf(lengthType)] ?? 1;
  const [across, up] = [Number(width) * scale, Number(height) * scale];
  const sizes: Record<string, number> = {
    AREA: (across * up) / 10_000,
    LENG_M: Math.max(across, up),
    LENG_W: across,
    LENG_H: up,
    LENG_C: (across + up) * 2,
  };
  return round((sizes[textOf(priceType)] ?? 1) * Number(amount));
}

/** A save calls an item's text and price by other names than the stored order. */
export function completeItem(item: Fields): Fields {
  const squareNum = quantityOf(item);
  const unitPrice = Number(item.price ?? item.unitPrice);
  return {
    ...item,
    finishedContent: item.content ?? item.finishedContent,
    content: undefined,
    price: undefined,
    unitPrice,
    squareNum,
    cost: round(squareNum * unitPrice),
  };
}

/** How much of an order's items is on deliveries or installations. "E": there is nothing to do. */
function progressOf(items: Fields[], flag: string, field: string) {
  const wanted = items.filter((item) => item[flag] === 'Y');
  if (!wanted.length) return 'E';
  if (wanted.every((item) => Number(item[field]) >= Number(item.amount))) return 'Y';
  return wanted.some((item) => Number(item[field]) > 0) ? 'P' : 'N';
}

/** Adds what the lines of another document deliver, install or give to others to the items of the order. */
export function moveItems(
  company: Company,
  orderId: unknown,
  field: 'deliAmount' | 'setuAmount' | 'coopAmount',
  lines: {businessBillItemId: unknown; amount: number}[],
) {
  yeWu.change(company, orderId, ({items}) => ({
    items: (items as Fields[]).map((item) => {
      const line = lines.find(({businessBillItemId}) => businessBillItemId === item.id);
      return line ? {...item, [field]: round(Number(item[field] ?? 0) + line.amount)} : item;
    }),
  }));
}

const isOpen = ({examined, delivered}: Row) => examined === 'Y' && (delivered === 'N' || delivered === 'P');
const isDue = (order: Row, date: string) => isOpen(order) && textOf(order.deliverDate).startsWith(date);
const isToInstall = ({examined, setuped}: Row) => examined === 'Y' && (setuped === 'N' || setuped === 'P');
const isToMake = ({examined, completed, stop}: Row) => examined === 'Y' && completed === 'N' && stop === 'N';
const isToOutsource = (order: Row) =>
  isToMake(order) &&
  (order.items as Fields[]).some(({isCooper, coopAmount}) => isCooper === 'Y' && !coopAmount);
const isOverdue = ({deliverDate}: Fields) => textOf(deliverDate) < day();

/** What "deliverType" asks for among the orders to deliver. */
const deliverTypes: Record<string, (order: Fields) => boolean> = {
  UN_DELIVER: ({delivered}) => delivered === 'N',
  UN_DELI_COMP: ({completed}) => completed === 'Y',
  UN_DELI_TIMEOUT: isOverdue,
  UN_DELI_TIMEOUT_COMP: (order) => isOverdue(order) && order.completed === 'Y',
  UN_DELI_TIMEOUT_UN_COMP: (order) => isOverdue(order) && order.completed === 'N',
  PART_DELI: ({delivered}) => delivered === 'P',
};

/** Whoever chooses an order to deliver means the days of delivery. */
function toDeliver(call: Call) {
  const {startDate, endDate, ...sent} = call.sent;
  return {...call, sent: {...sent, deliverStartDate: startDate, deliverEndDate: endDate}};
}

/** What documents that refer to orders or their items are told of the order. */
const tellOrder = ({id, billCode, customerId, customerName, orderDate, description}: Row) => ({
  billId: id,
  billCode,
  estId: customerId,
  estName: customerName,
  orderDate,
  description,
});

/** The items of the orders that a list request means. */
const selectItems = (call: Call) =>
  yeWu
    .select(call)
    .flatMap((order) => (order.items as Fields[]).map((item): Fields => ({...tellOrder(order), ...item})));

export const yeWu: DocumentKind = new DocumentKind({
  path: '/v1/api/business/bill',
  number: ['billCode', 'YW'],
  seed: seedOrders,
  search: ['billCode', 'customerName', 'linkman', 'phone', 'description'],
  filters: {
    ...same(
      'examined completed delivered setuped collected invoed adjusted closed faved contracted billType',
    ),
    ...same('payModeId ladiType deliverAreaId areaId departmentId managerId createrId introducerId'),
    estId: [is, 'customerId'],
    deptId: [is, 'departmentId'],
    tallySetIds: [among, 'tallySetId'],
    contractCode: [contains, 'contractCode'],
    description: [contains, 'description'],
    address: [contains, 'address'],
    followerId: [shares, 'followerIdStr'],
    designerId: [shares, 'designerIdStr'],
    startDate: [from, 'orderDate'],
    endDate: [until, 'orderDate'],
    deliverStartDate: [from, 'deliverDate'],
    deliverEndDate: [until, 'deliverDate'],
    completeStartDate: [from, 'completeTime'],
    completeEndDate: [until, 'completeTime'],
    examineStartDate: [from, 'examineTime'],
    examineEndDate: [until, 'examineTime'],
    deliverType: [(wanted) => (_, order) => deliverTypes[wanted]?.(order) ?? true, 'delivered'],
  },
  sorts: {
    BILL_CODE: 'billCode',
    ORDER_DATE: 'orderDate',
    DELIVER_DATE: 'deliverDate',
    COST: 'cost',
    EST_NAME: 'customerName',
    ORDER_DATE_A: 'orderDate',
    ORDER_DATE_D: 'orderDate',
    DELIVER_DATE_A: 'deliverDate',
    DELIVER_DATE_D: 'deliverDate',
    EXAMINE_DATE_A: 'examineTime',
    BILL_CODE_D: 'billCode',
  },
  summary: (orders) => ({
    count: orders.length,
    debtCount: orders.filter(({debtCost}) => Number(debtCost) > 0).length,
    costSum: sum(orders, 'cost'),
    debtCostSum: sum(orders, 'debtCost'),
  }),
  events: {
    MY_BUSI_BILL: ({managerId}, call) => managerId === stafferOf(call)?.id,
    TO_DELIVER: isOpen,
    TO_INSTALL: isToInstall,
    TO_OUTSOURCE: isToOutsource,
    TODO: ({examined}) => examined === 'N',
    NEED_INVO: ({invoed}) => invoed === 'N' || invoed === 'P',
    OVERDUE_NOT_DELIVERY: (order) => isOpen(order) && isOverdue(order),
    COMPLETED_NOT_DELIVERY: (order) => isOpen(order) && order.completed === 'Y',
    TODAY_SEND_DELIVERY: (order) => isDue(order, day()),
    TOMORROW_SEND_DELIVERY: (order) => isDue(order, day(1)),
  },
  lists: {
    'delivery/list': 'TO_DELIVER',
    'setup/list': 'TO_INSTALL',
    'cooper/list': 'TO_OUTSOURCE',
    'overdue/not/delivery/list': 'OVERDUE_NOT_DELIVERY',
    'completed/not/delivery/list': 'COMPLETED_NOT_DELIVERY',
  },
  changeSets: ['items', 'accessories'],
  defaults: {
    completed: 'N',
    invoed: 'N',
    adjusted: 'N',
    closed: 'N',
    urge: 'N',
    stop: 'N',
  },
  complete(order, company) {
    const items = (order.items as Fields[]).map(completeItem);
    const cost = round(
      sum(items, 'cost') + Number(order.taxCost) - Number(order.favCost) + Number(order.adjustCost ?? 0),
    );
    const {paid, debt, settled} = settle(cost, order.collected, order.collectedCost);
    const before = order.modifyTime ? yeWu.get(company, order.id) : undefined;
    return {
      ...(before && {changes: addChange(before, {...order, items, cost}, order.modifierName)}),
      items,
      cost,
      collectedCost: paid,
      debtCost: debt,
      invoCost: order.invoCost ?? {Y: cost, P: round(cost / 2)}[textOf(order.invoed)] ?? 0,
      collected: settled,
      faved: Number(order.favCost) > 0 ? 'Y' : 'N',
      contracted: order.contractCode ? 'Y' : 'N',
      customerName: keHu.get(company, order.customerId)?.customerName,
      orderDate: textOf(order.orderDate).slice(0, 10),
      delivered: progressOf(items, 'isDeli', 'deliAmount'),
      setuped: progressOf(items, 'isSetup', 'setuAmount'),
    };
  },
  privilege: 'BUSI',
  changes: {
    'PUT urgent/:id': (_, {sent}) => ({urge: sent.flag}),
    'PUT stop/:id': (_, {sent}) => ({stop: sent.flag}),
    'PUT unclose/:id': () => ({closed: 'N', closerName: '', closeTime: ''}),
    'PUT close/:id': ({collected}, call) => {
      if (collected === 'Y') return {closed: 'Y', closerName: stafferOf(call)?.stafferName, closeTime: now()};
      throw new Refusal('业务单未收完款，不能锁定', 'An order with a debt cannot be locked');
    },
  },
  questions: {
    'item/wp/list': ({items}, {sent}) => {
      const isThere = ({wcId}: Fields) => wcId === Number(sent.wcId);
      const wpList = processes.filter(isThere).map((process, index) => ({
        ...process,
        opType: 'MAKE',
        times: 1,
        enabled: 'Y',
        // What is paid by a share of the amount is done where the examiner asks for it.
        routine: process.percent ? 'N' : 'Y',
        compAdd: index + 1,
      }));
      return (items as Fields[]).filter(isThere).map((item) => ({...item, wpList}));
    },
  },
  answers: {
    'POST /v1/api/business/bill/pay/code': ({company, sent}) => {
      const order = yeWu.get(company, sent.businessBillId);
      if (!order) return {};
      const {id, debtCost: cost, customerName: payer} = order;
      return {payCode: `/pictures/paycode-${id}.png`, wxPay: 'Y', aliPay: 'Y', cost, payer};
    },
    'POST /v1/api/business/bill/cooper/list/stat': (call) => ({billCount: yeWu.count(call, 'TO_OUTSOURCE')}),
    'POST /v1/api/business/bill/delivery/list/page': (call) => yeWu.list(toDeliver(call), 'TO_DELIVER'),
    // An order once for each work centre that makes some of it. These rows have no id of their own.
    'POST /v1/api/business/bill/select/list/page': (call) => {
      const rows = yeWu.select(call).flatMap((order) => {
        const items = order.items as Fields[];
        const makers = workCenters.filter(({id}) => items.some(({wcId}) => wcId === id));
        const told = tellOrder(order);
        return makers.map(({id: wcId, wcName}) => ({...told, wcId, wcName}));
      });
      return page(rows, call.sent);
    },
    'POST /v1/api/business/bill/detail/list/page': (call) => page(selectItems(call), call.sent),
    'POST /v1/api/business/bill/item/list/page': (call) => {
      const wanted = Number(call.sent.makeTypeId);
      const rows = selectItems(call).filter(({makeTypeId}) => !wanted || makeTypeId === wanted);
      return page(rows, call.sent);
    },
    'POST /v1/api/business/bill/log/list/page': (call) => page(getChanges(yeWu, call), call.sent),
    'POST /v1/api/business/bill/log/list/stat': (call) => sumChanges(getChanges(yeWu, call)),
    // Examining an order sends its work centres and processes along, too.
    'POST /v1/api/business/bill/to/examine/sing': (call) => yeWu.examine(call),
    'GET /v1/api/scan/code/wc/list/:billCode': (call) => {
      const items = yeWu.find(call).items as Fields[];
      return workCenters.filter(({id}) => items.some(({wcId}) => wcId === id));
    },
  },
});
