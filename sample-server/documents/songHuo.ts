import {ServerEndpoints} from '../../src/core/net/ServerEndpoints';
import {Refusal, stafferOf, textOf, type Call} from '../answers';
import {deliveryAreas} from '../company/catalogue';
import type {Company} from '../company/Company';
import {day, now} from '../company/time';
import {billFilters, boundTo, latestOrders, madeBy, photo, tellItem} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, from, same, until} from './filters';
import type {Fields, Row} from './KindData';
import {sum} from './sums';
import {moveItems, yeWu} from './yeWu';

/** Deliveries (送货单), each of one sales order. */

const isDelivered = ({delivered}: Row) => delivered === 'Y' || delivered === 'P';
const isOn = ({deliverDate}: Row, first: number, last = first) =>
  textOf(deliverDate) >= day(first) && textOf(deliverDate) <= day(last);
const isLate = ({signed, signTime, deliverDate}: Fields) =>
  textOf(signed === 'Y' ? signTime : day()).slice(0, 10) > textOf(deliverDate);

/** Photos as the document keeps them: with who has uploaded them, and when. */
const keep = (photos: unknown, call: Call) =>
  (photos as Fields[]).map((photo) => ({
    createrName: stafferOf(call)?.stafferName,
    uploadTime: now(),
    ...photo,
  }));

function sign(delivery: Row, call: Call) {
  if (delivery.signed === 'Y') throw new Refusal('送货单已签收', 'The delivery has already been signed for');
  return {signed: 'Y', signTime: `${now()}:00`, ...signAgain(delivery, call)};
}

const signAgain = (_: Row, call: Call) => ({
  signMark: call.sent.mark,
  signImages: keep(call.sent.accessories, call),
});

/** What may still be changed of an examined delivery: that of its logistics company, or its date and files. */
function change(delivery: Row, call: Call) {
  const {deliverDate, deliComp, deliCode, remark, accessories, eventType, timestamp} = call.sent;
  songHuo.refuseStale(delivery, timestamp);
  const photos = keep(accessories, call);
  const fields = {
    deliverDate,
    deliComp,
    deliCode,
    remark,
    ...(eventType === 'DELIVER_UPDATE_LOGI' ? {logiImages: photos} : {accessories: photos}),
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

/** So many deliveries wait for one driver, all in the first area: enough to plan a route. */
const TO_DELIVER_TODAY = 9;

const dueToday = (company: Company) => ({
  examined: 'Y',
  deliverDate: day(),
  deliverDateExt: 'A',
  deliverAreaId: deliveryAreas[0]?.id,
  sendId: company.staff.find(({stafferName}) => stafferName === '高鹏')?.id,
  deliComp: '',
  deliCode: '',
  pick: 'N',
  signed: 'N',
  signTime: '',
  signMark: '',
  signHand: '',
  pickImages: [],
  signImages: [],
});

export const songHuo: DocumentKind = new DocumentKind({
  path: '/v1/api/delivery/bill',
  number: ['billCode', 'SH'],
  seed: (company, chance) =>
    latestOrders(company, 60, 20, isDelivered).map(({order, age}, index, {length}) => {
      const sender = chance.pick(company.staffOf(9));
      const made = madeBy(chance.pick(company.staffOf(9)), '高鹏', age, chance);
      const pick = made.examined === 'Y' ? chance.flag(0.3 + age / 4) : 'N';
      const signed = pick === 'Y' && age > 0 ? chance.flag(0.5 + age / 8) : 'N';
      const deliverDate = day(signed === 'Y' ? 1 - age : chance.whole(-2, 4));
      const time = `${deliverDate} 14:05`;
      const isSent = order.deliverAreaId === 6;
      return {
        ...made,
        ...boundTo(order),
        lat: order.lat,
        lng: order.lng,
        areaId: order.areaId,
        deliverDate,
        deliverDateExt: chance.pick(['A', 'A', 'B', 'C', 'C', 'D', '']),
        deliverAreaId: order.deliverAreaId,
        sendId: sender.id,
        deliComp: isSent ? '顺丰快运' : '',
        deliCode: isSent ? `SF${chance.whole(100_000_000, 999_999_999)}` : '',
        pick,
        signed,
        signTime: signed === 'Y' ? `${deliverDate} 14:10:00` : '',
        signMark: signed === 'Y' && chance.happens(0.2) ? '外包装完好，数量已点清' : '',
        signHand: signed === 'Y' ? `/pictures/signature-${order.id}.png` : '',
        remark: chance.happens(0.2) ? '送货前请提前一小时电话联系' : '',
        description: order.description,
        items: (order.items as Fields[])
          .filter(({deliAmount}) => Number(deliAmount) > 0)
          .map(({id, deliAmount}) => ({businessBillItemId: id, currentDeliveryQuantity: deliAmount})),
        pickImages: pick === 'Y' ? [photo('拣货.png', `parcel-${order.id}`, sender, time)] : [],
        signImages: signed === 'Y' ? [photo('签收.png', `van-${order.id}`, sender, time)] : [],
        logiImages: [],
        accessories: [],
        ...(index >= length - TO_DELIVER_TODAY && dueToday(company)),
      };
    }),
  search: ['billCode', 'businessBillCode', 'customerName', 'linkman', 'phone'],
  filters: {
    ...billFilters('deliverDate'),
    ...same('pick signed ladiType deliverDateExt deliverAreaId areaId sendId'),
    address: [contains, 'address'],
    businessBillCode: [contains, 'businessBillCode'],
    signStartDate: [from, 'signTime'],
    signEndDate: [until, 'signTime'],
    createStartDate: [from, 'createTime'],
    createEndDate: [until, 'createTime'],
    deliComp: [contains, 'deliComp'],
    deliCode: [contains, 'deliCode'],
    delivered: [(wanted) => (_, delivery) => isLate(delivery) === (wanted === 'TO'), 'deliverDate'],
  },
  sorts: {BILL_CODE: 'billCode', EST_NAME: 'customerName', DELIVER_DATE: 'deliverDate'},
  events: {
    TODO: ({examined}) => examined === 'N',
    MINE: ({sendId}, call) => sendId === stafferOf(call)?.id,
    YESTERDAY: (delivery) => isOn(delivery, -1),
    TODAY: (delivery) => isOn(delivery, 0),
    TOMORROW: (delivery) => isOn(delivery, 1),
    FUTURE_SEVEN: (delivery) => isOn(delivery, 0, 6),
    TODAY_SIGN: ({signTime}) => textOf(signTime).startsWith(day()),
    NOT_SIGN: (delivery) => delivery.signed === 'N' && isOn(delivery, -30, 0),
  },
  lists: {'my/list': 'MINE'},
  summary(deliveries) {
    const count = (fits: (delivery: Row) => boolean) => deliveries.filter(fits).length;
    return {
      billCount: deliveries.length,
      billNotExamineCount: count(({examined}) => examined === 'N'),
      billNotPickCount: count(({pick}) => pick === 'N'),
      billNotSignCount: count(({signed}) => signed === 'N'),
      billSignCount: count(({signed}) => signed === 'Y'),
    };
  },
  references: {deliverAreaId: [deliveryAreas, {deliverAreaName: 'areaName', deliType: 'deliType'}]},
  defaults: {pick: 'N', signed: 'N'},
  complete(delivery, company) {
    const order = yeWu.get(company, delivery.businessBillId);
    const items = (delivery.items as Fields[]).map(({id, businessBillItemId, currentDeliveryQuantity}) => {
      const {content, ...item} = tellItem(order, businessBillItemId);
      return {id, businessBillItemId, currentDeliveryQuantity, finishedContent: content, ...item};
    });
    return {
      items,
      currentDeliveryProjectTotalQuantity: sum(items, 'currentDeliveryQuantity'),
      businessBillCode: order?.billCode,
      businessBillExamined: order?.examined,
      contractCode: order?.contractCode,
      customerId: order?.customerId,
      customerName: order?.customerName,
      managerId: order?.managerId,
      managerName: order?.managerName,
      ladiType: order?.ladiType,
      debtCost: order?.debtCost,
      closed: order?.closed,
    };
  },
  move: ({businessBillId, items}, by, company) =>
    moveItems(
      company,
      businessBillId,
      'deliAmount',
      (items as Fields[]).map(({businessBillItemId, currentDeliveryQuantity}) => ({
        businessBillItemId,
        amount: by * Number(currentDeliveryQuantity),
      })),
    ),
  privilege: 'DELI',
  changes: {
    'POST pick': (_, call) => ({pick: 'Y', pickImages: keep(call.sent.accessories, call)}),
    'POST sign': sign,
    'POST update/sign': signAgain,
    'POST check': change,
  },
  answers: {
    // A code is that of the delivery, or of its sales order.
    [`GET ${ServerEndpoints.SongHuoDanListNoPage}`]: ({company, sent}) => {
      const code = textOf(sent.billCode);
      return songHuo
        .rows(company)
        .filter(({billCode, businessBillCode}) => billCode === code || businessBillCode === code);
    },
    [`POST ${ServerEndpoints.saoMaSongHuo}`]: (call) => {
      const order = yeWu.find({...call, sent: {billCode: call.sent.businessBillCode}});
      if (order.delivered === 'Y') throw new Refusal('业务单已送货', 'The order has already been delivered');
      yeWu.change(call.company, order.id, ({items}) => ({
        items: (items as Fields[]).map((item) => ({...item, deliAmount: item.amount})),
      }));
    },
    [`POST ${ServerEndpoints.songHuoQianShouSaoMa}`]: (call) => {
      songHuo.change(call.company, call.sent.id, (delivery) => sign(delivery, call));
    },
    [`GET ${ServerEndpoints.businessBillCompleteImageLastProcess}/:id`]: ({company, sent}) => {
      const items = songHuo.get(company, Number(sent.id))?.items as Fields[] | undefined;
      return {compImgList: items?.map(({imageBig, imageSmall}) => ({imageBig, imageSmall}))};
    },
  },
});
