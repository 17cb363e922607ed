import {ServerEndpoints} from '../../src/core/net/ServerEndpoints';
import {Refusal, textOf, type Call} from '../answers';
import {workCenters} from '../company/catalogue';
import type {Company} from '../company/Company';
import {day, now} from '../company/time';
import {latestOrders} from './bills';
import {DocumentKind} from './DocumentKind';
import {among, contains, from, same, until} from './filters';
import type {Fields, Row} from './KindData';
import {sum} from './sums';
import {yeWu} from './yeWu';

/** Orders to produce (要制作的业务单): an order once for each work centre that makes some of it. */

const itemsAt = (order: Row | undefined, wcId: unknown) =>
  ((order?.items ?? []) as Fields[]).filter((item) => item.wcId === wcId);

/** What each work centre has to make of an order. `findProgress` tells how much of that is done so far. */
const partsOf = (order: Row, findProgress = () => 0) =>
  workCenters
    .filter(({id}) => itemsAt(order, id).length)
    .map(({id: wcId, flowAuto}) => {
      const isDone = order.completed === 'Y';
      const progress = isDone ? 100 : findProgress();
      return {
        createTime: order.createTime,
        orderId: order.id,
        wcId,
        progress,
        urgentFlag: order.urge,
        maked: progress ? 'Y' : 'N',
        wcComp: isDone ? 'Y' : 'N',
        flowAuto,
        completeTime: order.completeTime,
      };
    });

const isToMake = ({wcComp, stop}: Row) => wcComp === 'N' && stop === 'N';
const isLate = (order: Row) => isToMake(order) && textOf(order.deliverDate) < day();

/** The app knows them by the id of the order and the work centre. */
export const tellMakeOrder = ({orderId, ...row}: Row) => ({...row, id: orderId});

function list(call: Call) {
  const {rows, hasNextPage} = yaoZhiZuo.list(toFilters(call), '');
  return {rows: (rows as Row[]).map(tellMakeOrder), hasNextPage};
}

/** "Completed" and "overdue" are the work centre's own here. */
const toFilters = ({sent, ...call}: Call) => ({
  ...call,
  sent: {...sent, examined: undefined, eventType: sent.overdued === 'Y' ? 'LATE' : sent.eventType},
});

function findOne({company, sent}: Call) {
  const isMeant = ({orderId, billCode, wcId}: Row) =>
    (sent.id ? orderId === Number(sent.id) : billCode === sent.billCode) &&
    (!sent.wcId || wcId === Number(sent.wcId));
  const row = yaoZhiZuo.rows(company).find(isMeant);
  if (!row) throw new Refusal('业务单不存在', 'The order does not exist');
  return row;
}

/** Changes what one work centre has to make. The order is completed once all of them have done their part. */
export function changeMakeOrder(company: Company, orderId: unknown, wcId: unknown, fields: Fields) {
  const row = yaoZhiZuo
    .rows(company)
    .find((one) => one.orderId === Number(orderId) && one.wcId === Number(wcId));
  if (!row) return;
  yaoZhiZuo.change(company, row.id, () => fields);
  const parts = yaoZhiZuo.rows(company).filter((one) => one.orderId === row.orderId);
  const completed = parts.every(({wcComp}) => wcComp === 'Y') ? 'Y' : 'N';
  if (yeWu.get(company, row.orderId)?.completed === completed) return;
  yeWu.change(company, row.orderId, () => ({completed, completeTime: completed === 'Y' ? now() : ''}));
}

export const yaoZhiZuo: DocumentKind = new DocumentKind({
  path: '/v1/api/business/bill/make',
  number: ['makeCode', 'ZZ'],
  seed: (company, chance) =>
    latestOrders(company, 400, 60, ({examined}) => examined === 'Y').flatMap(({order}) =>
      partsOf(order, () => chance.pick([0, 0, 0, 25, 60])),
    ),
  search: ['billCode', 'customerName', 'linkman'],
  filters: {
    ...same('stop flowAuto managerId'),
    completed: [(wanted) => (done) => done === wanted, 'wcComp'],
    urge: [(wanted) => (urgent) => urgent === wanted, 'urgentFlag'],
    make: [
      (wanted) =>
        (begun, {wcComp}) =>
          begun === wanted && wcComp === 'N',
      'maked',
    ],
    description: [contains, 'description'],
    wcIds: [among, 'wcId'],
    tallySetIds: [among, 'tallySetId'],
    startDate: [from, 'orderDate'],
    endDate: [until, 'orderDate'],
    deliverStartDate: [from, 'deliverDate'],
    deliverEndDate: [until, 'deliverDate'],
  },
  sorts: {
    BILL_CODE: 'billCode',
    ORDER_DATE: 'orderDate',
    DELIVER_DATE: 'deliverDate',
    COST: 'cost',
    ORDER_DATE_D: 'orderDate',
    ORDER_DATE_A: 'orderDate',
    DELIVER_DATE_D: 'deliverDate',
    DELIVER_DATE_A: 'deliverDate',
  },
  events: {
    TO_MAKE: isToMake,
    LATE: isLate,
    URGENT: ({urgentFlag}) => urgentFlag === 'Y',
    NOT_WORK: ({maked, wcComp}) => maked === 'N' && wcComp === 'N',
    TODAY_DELIVERY: (order) => isToMake(order) && order.deliverDate === day(),
    PRODUCT_ALMOST_OVERDUE: (order) =>
      isToMake(order) && !isLate(order) && textOf(order.deliverDate) < day(3),
  },
  complete({orderId, wcId}, company) {
    const order = yeWu.get(company, orderId);
    return {
      billCode: order?.billCode,
      billType: order?.billType,
      customerName: order?.customerName,
      linkman: order?.linkman,
      orderDate: order?.orderDate,
      description: order?.description,
      tallySetId: order?.tallySetId,
      stop: order?.stop,
      managerId: order?.managerId,
      managerName: order?.managerName,
      deliverDate: textOf(order?.deliverDate).slice(0, 10),
      cost: sum(itemsAt(order, wcId), 'cost'),
    };
  },
  answers: {
    [`POST ${ServerEndpoints.yaoZhiZuoDeYeWuDanList}`]: list,
    [`POST ${ServerEndpoints.yaoZhiZuoDeYeWuDanListSummary}`]: (call) => ({
      makeBillCount: yaoZhiZuo.count(toFilters(call), ''),
    }),
    [`GET ${ServerEndpoints.yaoZhiZuoDeYeWuDanDetail}`]: detail,
    [`GET ${ServerEndpoints.yaoZhiZuoDeYeWuDanDetail}/:id`]: detail,
    [`POST ${ServerEndpoints.yaoZhiZuoDeYeWuDanJiaJi}`]: ({company, sent}) =>
      changeMakeOrder(company, sent.billIds, sent.wcIds, {urgentFlag: sent.flag}),
    [`POST ${ServerEndpoints.yaoZhiZuoDeYeWuDanKaiGong}`]: ({company, sent}) =>
      changeMakeOrder(company, sent.billIds, sent.wcIds, {maked: sent.flag}),
  },
});

function detail(call: Call) {
  const row = findOne(call);
  const order = yeWu.get(call.company, row.orderId);
  return {...order, ...tellMakeOrder(row), mark: order?.remark, items: itemsAt(order, row.wcId)};
}

/** An examined order goes to the work centres that make it. They learn whether it is urgent, or has to wait. */
yeWu.followers.push((order, {examined, urge}, company) => {
  if (examined === 'Y') partsOf(order).forEach((part) => yaoZhiZuo.add(company, part));
  const rows = yaoZhiZuo.rows(company);
  for (const part of rows.filter(({orderId}) => orderId === order.id)) {
    if (examined === 'N') rows.splice(rows.indexOf(part), 1);
    else yaoZhiZuo.change(company, part.id, ({urgentFlag}) => ({urgentFlag: urge ?? urgentFlag}));
  }
});
