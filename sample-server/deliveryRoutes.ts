import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {Refusal, stafferOf, textOf, type Answers, type Call} from './answers';
import type {Company} from './company/Company';
import type {Fields, Row} from './documents/KindData';
import {songHuo} from './documents/songHuo';
import {round} from './documents/sums';

/** Plans the deliveries of a driver: which stops they drive to in one area on one day, and in which order. */

type Place = {lat: number; lng: number};
type Stop = Place & {id: number; bills: number[]};
type Route = {
  id: number;
  driverId?: number;
  /** What the task is asked for by: area, day and time of day. */
  task: string;
  start: (typeof startPoints)[number];
  tactics: string;
  stops: Stop[];
};

const startPoints = [
  {id: 1, name: '青浦工厂', address: '上海市青浦区华青路1288号', lat: 31.16, lng: 121.12},
  {id: 2, name: '虹桥仓库', address: '上海市闵行区申长路500号', lat: 31.19, lng: 121.32},
];

const routesOf = (company: Company) => company.rows<Route>(startPoints, () => []);

const kilometres = (from: Place, to: Place) =>
  Math.hypot((to.lat - from.lat) * 111, (to.lng - from.lng) * 95) * 1.3;

/** The stop that is nearest to the last one comes next. */
function putInOrder(stops: Stop[], start: Place) {
  const left = [...stops];
  const ordered: Stop[] = [];
  while (left.length) {
    const last = ordered.at(-1) ?? start;
    const nearest = left.reduce((best, stop) =>
      kilometres(last, stop) < kilometres(last, best) ? stop : best,
    );
    ordered.push(...left.splice(left.indexOf(nearest), 1));
  }
  return ordered;
}

/** Deliveries to the same place are one stop. */
function addStops(stops: Stop[], company: Company, ids: unknown) {
  const all = stops.map((stop) => ({...stop, bills: [...stop.bills]}));
  for (const id of ids as string[]) {
    const {lat, lng, ...bill} = songHuo.get(company, Number(id)) ?? {id: 0};
    const place = {lat: Number(lat), lng: Number(lng)};
    const stop = all.find((one) => one.lat === place.lat && one.lng === place.lng);
    if (stop) stop.bills.push(bill.id);
    else all.push({...place, id: bill.id, bills: [bill.id]});
  }
  return all;
}

const taskOf = (areaId: unknown, day: unknown, time: unknown) =>
  [Number(areaId), textOf(day), textOf(time)].join();

const lengthOf = (distance: number) => `${round(distance)}公里`;
const timeOf = (distance: number) => `${Math.ceil(distance * 2.5)}分钟`;

function tellRoute(route: Route, company: Company) {
  let last: Place = route.start;
  let total = 0;
  const lists = route.stops.map((stop, index) => {
    const distance = kilometres(last, stop);
    last = stop;
    total += distance;
    const items = stop.bills.flatMap((id) => songHuo.get(company, id) ?? []);
    return {
      id: stop.id,
      routeId: route.id,
      orderNum: index + 1,
      customerName: items[0]?.customerName,
      address: items[0]?.address,
      latGcj: stop.lat,
      lngGcj: stop.lng,
      distance: lengthOf(distance),
      duration: timeOf(distance),
      items: items.map(tellBill),
    };
  });
  const isCompleted = lists.every(({items}) => items.every(({signed}) => signed === 'Y'));
  return {
    id: route.id,
    routeId: route.id,
    startAddress: route.start.address,
    startLatGcj: route.start.lat,
    startLngGcj: route.start.lng,
    comp: isCompleted ? 'Y' : 'N',
    sequType: 'AUTO',
    tactics: route.tactics,
    totalDeliveryPointCount: lists.length,
    totalDeliverBillCount: lists.flatMap(({items}) => items).length,
    totalDistance: lengthOf(total),
    totalDuration: timeOf(total),
    lists,
    deliType: lists[0]?.items[0]?.deliType,
  };
}

const tellBill = (bill: Row): Fields & {id: number} => ({
  id: bill.id,
  ...Object.fromEntries(
    [
      'billCode',
      'customerName',
      'address',
      'lat',
      'lng',
      'pick',
      'signed',
      'deliCode',
      'deliType',
      'remark',
    ].map((field) => [field, bill[field]]),
  ),
});

/** What a driver has to do with; the boss sees all. */
export const ownDeliveries = (call: Call) =>
  songHuo
    .rows(call.company)
    .filter(
      ({examined, sendId}) => examined === 'Y' && (call.account.isAdmin || sendId === stafferOf(call)?.id),
    );

function task(call: Call) {
  const {company, sent} = call;
  const driverId = stafferOf(call)?.id;
  const wanted = taskOf(sent.deliverAreaId, sent.startDate, sent.deliverDateExt);
  const routes = routesOf(company).filter((route) => route.driverId === driverId && route.task === wanted);
  const told = routes.map((route) => tellRoute(route, company));
  const onRoutes = new Set(routes.flatMap(({stops}) => stops.flatMap(({bills}) => bills)));
  const bills = ownDeliveries(call).filter(
    (bill) =>
      bill.deliverDate === sent.startDate &&
      Number(bill.deliverAreaId || 0) === Number(sent.deliverAreaId) &&
      (!sent.deliverDateExt || bill.deliverDateExt === sent.deliverDateExt),
  );
  return {
    deliType: bills[0]?.deliType ?? 'SELF',
    doingRoute: told.find(({comp}) => comp === 'N'),
    notRoute: {lists: bills.filter(({id}) => !onRoutes.has(id)).map(tellBill)},
    completeRoute: told.filter(({comp}) => comp === 'Y'),
  };
}

function findRoute({company, sent}: Call) {
  const route = routesOf(company).find(({id}) => id === Number(sent.id ?? sent.routeId));
  if (!route) throw new Refusal('配送路线不存在', 'There is no such delivery route');
  return route;
}

export const deliveryRouteAnswers: Answers = {
  [`GET ${ServerEndpoints.deliveryAddressListAll}`]: () => startPoints.map(({id, name}) => ({id, name})),
  [`POST ${ServerEndpoints.deliveryRouteTask}`]: task,
  [`GET ${ServerEndpoints.deliveryRouteTaskDetail}/:id`]: (call) => tellRoute(findRoute(call), call.company),
  [`POST ${ServerEndpoints.deliveryRouteGenerate}`]: (call) => {
    const {company, sent} = call;
    const start = startPoints.find(({id}) => id === sent.deliAddrId) ?? startPoints[0]!;
    routesOf(company).push({
      id: company.nextId++,
      driverId: stafferOf(call)?.id,
      task: taskOf(sent.areaId, sent.deliDate, sent.deliDateExt),
      start,
      tactics: textOf(sent.tactics),
      stops: putInOrder(addStops([], company, sent.items), start),
    });
    company.config.mapLimitCount = (company.config.mapLimitCount ?? 0) + 1;
  },
  [`POST ${ServerEndpoints.deliveryRouteAddItem}`]: (call) => {
    const route = findRoute(call);
    route.stops = addStops(route.stops, call.company, call.sent.items);
  },
  [`POST ${ServerEndpoints.deliveryRouteCancel}`]: (call) => {
    const routes = routesOf(call.company);
    routes.splice(routes.indexOf(findRoute(call)), 1);
  },
  [`POST ${ServerEndpoints.deliveryRouteChangeOrder}`]: (call) => {
    const route = findRoute(call);
    const places = new Map(
      (call.sent.items as Fields[]).map(({billIdStr, sequenceCode}) => [billIdStr, Number(sequenceCode)]),
    );
    const placeOf = ({bills}: Stop) => places.get(bills.join(':')) ?? 0;
    route.stops = route.stops.toSorted((one, other) => placeOf(one) - placeOf(other));
  },
};
