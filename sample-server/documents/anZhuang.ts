import {page, Refusal, search, stafferOf, textOf, type Call} from '../answers';
import {day, now} from '../company/time';
import {billFilters, boundTo, latestOrders, madeBy, photo, tellItem} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, from, same, shares, until} from './filters';
import type {Fields, Row} from './KindData';
import {round, sum} from './sums';
import {moveItems, yeWu} from './yeWu';

/** Installations (安装单), each of one sales order. */

const isToStart = (installation: Row, date: string) =>
  isOpen(installation) && textOf(installation.planStar).startsWith(date);
const isOpen = ({comp}: Fields) => comp !== 'Y';
const isReady = (installation: Fields) => isOpen(installation) && installation.examined === 'Y';
const isOverdue = (installation: Fields) =>
  isOpen(installation) && textOf(installation.planDate).slice(0, 10) < day();

const modifiedBy = (call: Call) => ({modifiedName: stafferOf(call)?.stafferName, modifiedTime: now()});

const itemsOf = ({items}: Row) => items as Fields[];
const isMeant = ({id}: Fields, {sent}: Call) => textOf(sent.itemIdStr).split(';').includes(textOf(id));

/** With the photos that a request brings for its items: those it leaves out are gone. */
function storePhotos(installation: Row, call: Call) {
  const {setupIdStr, setupNameStr, completionImages} = call.sent;
  const photosOf = (id: unknown) => (completionImages as Fields[]).filter(({extId}) => extId === id);
  const items = itemsOf(installation).map((item) =>
    isMeant(item, call) ? {...item, completionImages: photosOf(item.id)} : item,
  );
  return {setupIdStr, setupNameStr, items};
}

function completeItems(installation: Row, call: Call) {
  if (installation.examined !== 'Y') throw new Refusal('安装单未审核', 'The installation is not examined');
  if (!isOpen(installation)) throw new Refusal('安装单已完工', 'The installation is completed already');
  const {items, ...installers} = storePhotos(installation, call);
  const isDone = (item: Fields) => item.comp === 'Y' || isMeant(item, call);
  return {
    ...installers,
    items: items.map((item) => ({...item, comp: isDone(item) ? 'Y' : 'N'})),
    comp: items.every(isDone) ? 'Y' : 'P',
    compName: stafferOf(call)?.stafferName,
    compTime: textOf(call.sent.realDate) || now(),
  };
}

function reopen(installation: Row, call: Call) {
  const items = itemsOf(installation).map((item) => (isMeant(item, call) ? {...item, comp: 'N'} : item));
  return {items, comp: items.some(({comp}) => comp === 'Y') ? 'P' : 'N', compName: '', compTime: ''};
}

/** Who has something to install, with how much it is. */
export function findInstallers(call: Call) {
  const {searchKey, ...sent} = call.sent;
  const ready = anZhuang.select({...call, sent}).filter(isReady);
  const installers = call.company.staff.map((staffer) => ({
    ...staffer,
    taskCount: ready.filter(({setupIdStr}) => textOf(setupIdStr).includes(`;${staffer.id}:`)).length,
  }));
  return search(
    installers.filter(({taskCount}) => taskCount),
    ['stafferName'],
    searchKey,
  );
}

/** The photos of all completed items, newest first. Here the days are those of the upload. */
function findPhotos(call: Call) {
  const {startDate, endDate, ...sent} = call.sent;
  const photos = anZhuang.select({...call, sent}).flatMap((installation) =>
    itemsOf(installation).flatMap(({id, completionImages}) =>
      (completionImages as Fields[]).map(({filePath, uploadTime, ...photo}, index) => ({
        ...photo,
        id: Number(id) * 100 + index,
        fileName: filePath,
        billCode: installation.setupBillCode,
        estName: installation.customerName,
        linkman: installation.linkman,
        setupManagerName: installation.managerName,
        setupNameStr: installation.setupNameStr,
        createTime: uploadTime,
      })),
    ),
  );
  return photos.filter(
    (photo) =>
      (!startDate || from(textOf(startDate))(photo.createTime, photo)) &&
      (!endDate || until(textOf(endDate))(photo.createTime, photo)),
  );
}

export const anZhuang: DocumentKind = new DocumentKind({
  path: '/v1/api/setup/bill',
  number: ['setupBillCode', 'AZ'],
  seed: (company, chance) =>
    latestOrders(company, 48, 30, ({setuped}) => setuped === 'Y' || setuped === 'P').map(({order, age}) => {
      const [first, second] = [chance.whole(0, 2), chance.whole(3, 4)].map(
        (place) => company.staffOf(9)[place],
      );
      const made = madeBy(chance.pick(company.staffOf(2, 9)), '高鹏', age, chance);
      const comp = made.examined === 'Y' && age > 2 && chance.happens(0.75) ? 'Y' : 'N';
      const planned = day(comp === 'Y' ? 1 - age : chance.whole(-2, 5));
      const isAssigned = comp === 'Y' || chance.happens(0.8);
      const compTime = comp === 'Y' ? `${planned} 17:20` : '';
      return {
        ...made,
        ...boundTo(order),
        billDate: made.createTime,
        planStar: `${planned} 09:00`,
        planDate: `${planned} 17:00`,
        comp,
        compName: comp === 'Y' ? first?.stafferName : '',
        compTime,
        managerId: company.staffOf(9)[0]?.id,
        setupIdStr: isAssigned ? `;${first?.id}:0.6;${second?.id}:0.4;` : '',
        setupNameStr: isAssigned ? `${first?.stafferName} 0.6;${second?.stafferName} 0.4` : '',
        departmentId: 9,
        setupRequire: order.setupRequire,
        needCar: chance.flag(0.8),
        needHigh: chance.flag(0.5),
        needWeld: chance.flag(0.2),
        needStee: chance.flag(0.2),
        examImg: '/pictures/facade-1.png',
        examImgSmall: '/pictures/facade-1.png',
        remark: chance.happens(0.2) ? '商场只许闭店后施工' : '',
        accessories: [],
        items: (order.items as Fields[])
          .filter(({setuAmount}) => Number(setuAmount) > 0)
          .map(({id, setuAmount}) => ({
            comp,
            remark: '',
            businessBillItemId: id,
            currentSetupQuantity: setuAmount,
            unitPrice: chance.whole(3, 20) * 10,
            completionImages:
              comp === 'Y'
                ? [{...photo('完工.png', `facade-${textOf(id)}`, first, compTime), extId: id}]
                : [],
          })),
      };
    }),
  search: ['setupBillCode', 'businessBillCode', 'customerName', 'linkman', 'address'],
  filters: {
    ...billFilters('billDate'),
    ...same('departmentId'),
    planStartDate: [from, 'planStar'],
    planEndDate: [until, 'planStar'],
    planCompleteStartDate: [from, 'planDate'],
    planCompleteEndDate: [until, 'planDate'],
    completed: [(wanted) => (_, installation) => isOpen(installation) === (wanted === 'N'), 'comp'],
    overdued: [(wanted) => (_, installation) => isOverdue(installation) === (wanted === 'Y'), 'planDate'],
    realStartDate: [from, 'compTime'],
    realEndDate: [until, 'compTime'],
    address: [contains, 'address'],
    content: [
      (wanted) => (_, installation) =>
        itemsOf(installation as Row).some(({content}) => textOf(content).includes(wanted)),
      'items',
    ],
    businessBillCode: [contains, 'businessBillCode'],
    setupId: [shares, 'setupIdStr'],
  },
  sorts: {
    BILL_CODE: 'setupBillCode',
    EST_NAME: 'customerName',
    BILL_DATE: 'billDate',
    ADDRESS_D: 'address',
    ADDRESS_A: 'address',
  },
  events: {
    TODO: ({examined}) => examined === 'N',
    MINE({managerId, setupIdStr}, call) {
      const id = stafferOf(call)?.id;
      return managerId === id || textOf(setupIdStr).includes(`;${id}:`);
    },
    TODAY: (installation) => isToStart(installation, day()),
    TOMORROW: (installation) => isToStart(installation, day(1)),
    AFTER: (installation) => isToStart(installation, day(2)),
    DOING: (installation) => isOpen(installation) && textOf(installation.planStar) < now(),
    TODAY_COMPLETE: ({compTime}) => textOf(compTime).startsWith(day()),
    OVERDUED: isOverdue,
    SETUP_TASK_BLUE: (installation) => isReady(installation) && !installation.setupIdStr,
    SETUP_ALREADY_OVERDUE: (installation) => isReady(installation) && isOverdue(installation),
    SETUP_ALMOST_OVERDUE: (installation) =>
      isReady(installation) && !isOverdue(installation) && textOf(installation.planDate) < day(3),
  },
  lists: {
    'my/list': 'MINE',
    'overdue/list': 'SETUP_ALREADY_OVERDUE',
    'almost/overdue/list': 'SETUP_ALMOST_OVERDUE',
  },
  summary(installations) {
    const count = (fits: (installation: Row) => boolean) => installations.filter(fits).length;
    return {
      billCount: installations.length,
      billNotExamineCount: count(({examined}) => examined === 'N'),
      billNotCompleteCount: count(isOpen),
      billCompleteCount: count((installation) => !isOpen(installation)),
      costSum: sum(installations, 'cost'),
    };
  },
  changeSets: ['accessories'],
  defaults: {comp: 'N'},
  complete(installation, company) {
    const order = yeWu.get(company, installation.businessBillId);
    // A save calls a line's price by another name.
    const items = (installation.items as Fields[]).map(({price, ...line}) => ({
      comp: 'N',
      completionImages: [],
      ...line,
      ...tellItem(order, line.businessBillItemId),
      unitPrice: price ?? line.unitPrice,
      cost: undefined,
    }));
    const cost = round(
      items.reduce(
        (total, line: Fields) => total + Number(line.currentSetupQuantity) * Number(line.unitPrice),
        0,
      ),
    );
    return {
      items,
      cost,
      remaCost: installation.comp === 'Y' ? 0 : cost,
      billCode: installation.setupBillCode,
      businessBillCode: order?.billCode,
      customerName: order?.customerName,
      modifiedName: installation.modifierName,
      modifiedTime: installation.modifyTime,
    };
  },
  changes: {
    'POST update/staffer': (installation, call) => {
      anZhuang.refuseStale(installation, call.sent.timestamp);
      const {planStar, planDate, managerId, managerName, setupIdStr, setupNameStr, cost, remark} = call.sent;
      const plan = {planStar, planDate, managerId, managerName, setupIdStr, setupNameStr, cost, remark};
      return {...plan, ...modifiedBy(call)};
    },
    'POST comp': (installation, call) =>
      call.sent.eventType === 'UNCOMP' ? reopen(installation, call) : completeItems(installation, call),
    'POST not/comp': storePhotos,
    'GET claim/:id': ({setupIdStr}, call) => {
      if (setupIdStr) throw new Refusal('安装单已被领取', 'The installation has already been taken on');
      const me = stafferOf(call);
      return {setupIdStr: `;${me?.id}:1;`, setupNameStr: `${me?.stafferName} 1`};
    },
  },
  answers: {
    'POST /v1/api/setup/bill/staffer/execute/list/page': (call) => page(findInstallers(call), call.sent),
    'POST /v1/api/setup/bill/staffer/execute/list/stat': (call) => ({
      stafferCount: findInstallers(call).length,
    }),
    'POST /v1/api/setup/bill/comp/image/list/page': (call) => page(findPhotos(call), call.sent),
    'POST /v1/api/scan/code/setup/comp': (call) => {
      anZhuang.change(call.company, call.sent.id, (installation) => completeItems(installation, call));
    },
    'POST /v1/api/scan/code/setup/comp/image': (call) => {
      anZhuang.change(call.company, call.sent.id, (installation) => ({
        items: storePhotos(installation, call).items,
      }));
    },
  },
  move: ({businessBillId, items}, by, company) =>
    moveItems(
      company,
      businessBillId,
      'setuAmount',
      (items as Fields[]).map(({businessBillItemId, currentSetupQuantity}) => ({
        businessBillItemId,
        amount: by * Number(currentSetupQuantity),
      })),
    ),
  privilege: 'SETU',
});
