/*
 * Seeds, lists and changes production tasks. The seed goes from orders through their items to the
 * processes of the item's work centre and stores mainly ids, state and times; complete looks up
 * the order in yeWu for the rest. List routes name an event such as OPEN or MINE, which selects by
 * state and maker, while the filters narrow by what was sent. Changes go through changeTasks,
 * except in handOut, which assigns a free task when somebody asks for their own list.
 */
import {ServerEndpoints} from '../../src/core/net/ServerEndpoints';
import {Refusal, stafferOf, textOf, type Call} from '../answers';
import {pickUpModes, processes, workCenters} from '../company/catalogue';
import type {Chance} from '../company/Chance';
import type {Company} from '../company/Company';
import {createStaff} from '../company/people';
import {day, now} from '../company/time';
import {departmentsUnder} from '../references';
import {latestOrders, tellItem} from './bills';
import {DocumentKind} from './DocumentKind';
import {among, contains, from, same, until} from './filters';
import type {Fields, Row} from './KindData';
import {round} from './sums';
import {yeWu} from './yeWu';

/** Production tasks (任务): each process of each item of an order, one after the other. */

const departmentOf = (wcId: unknown) => workCenters.find(({id}) => id === wcId)?.departmentId ?? 0;

/**
 * Being paused is a separate flag, stop, so a paused task still counts as open.
 */
const isOpen = ({state}: Row) => state === 'OPEN';

/**
 * Makes the chain of tasks for one item: the finished processes and, unless the order is
 * completed, the one now under way. Later processes get no task yet.
 */
function seedTasks(company: Company, order: Row, item: Fields, age: number, chance: Chance): Fields[] {
  // The work centre decides the steps. An item whose wcId matches no process gets no tasks.
  const steps = processes.filter(({wcId}) => wcId === item.wcId);
  const isMade = order.completed === 'Y';
  // The next process begins when the one before is done.
  const doneCount = isMade ? steps.length : chance.whole(0, steps.length - 1);
  // With three steps and a doneCount of 1, the slice keeps two: the first is DONE, the second OPEN
  // or ENDED. For a completed order doneCount is 3, and the slice simply ends after the third.
  return steps.slice(0, doneCount + 1).map(({id: procId, wcId}, index) => {
    const isDone = index < doneCount;
    const isEnded = !isDone && chance.happens(0.06);
    const begun = day(-age);
    // A finished task must have a maker, while one under way lacks one in about a quarter of
    // cases. Those are stored with makerId 0 and are what handOut later gives away.
    const maker =
      isDone || chance.happens(0.75) ? chance.pick(company.staffOf(departmentOf(wcId))) : undefined;
    return {
      createTime: `${begun} 08:10`,
      state: isDone ? 'DONE' : isEnded ? 'ENDED' : 'OPEN',
      billId: order.id,
      itemId: item.id,
      wcId,
      procId,
      makerId: maker?.id ?? 0,
      distTime: maker ? `${begun.slice(5)} 08:30` : '',
      distTimeLong: maker ? `${begun} 08:30` : '',
      compTimeLong: isDone
        ? (isMade && textOf(order.completeTime)) || `${day(-chance.whole(0, age))} 17:25`
        : '',
      progress: isDone ? 100 : maker ? chance.pick([0, 20, 45, 80]) : 0,
      stop: isEnded ? 'N' : chance.flag(0.1),
      urge: chance.flag(0.12),
      compImg: chance.flag(0.5),
      multImg: chance.flag(0.25),
      ...(isEnded && {
        operId: company.staffOf(6)[0]?.id,
        stopTime: `${day(-chance.whole(0, 2))} 11:40`,
        mark: '客户取消了这一项',
      }),
    };
  });
}

/** What has been done to the same item, before a task or at all. */
function tellSteps(company: Company, task: Row) {
  // Rows are matched by both order and item. The step's name and pictures are repeated under a
  // second set of field names, and the old ones stay. A finished task is in this list itself, but
  // not among its own previous steps, since those need a smaller procId.
  const done = renWu
    .rows(company)
    .filter(({billId, itemId, state}) => billId === task.billId && itemId === task.itemId && state === 'DONE')
    .map((step): Fields => ({
      ...step,
      procName: step.processName,
      imageBig: step.imgBig,
      imageBigB: step.imgBigB,
      imageBigC: step.imgBigC,
    }));
  const order = yeWu.get(company, task.billId);
  // A missing order or item leaves this undefined, which spreads to nothing below. The result of
  // tellItem is spread last, so its values win over the stored ones.
  const item = ((order?.items ?? []) as Fields[]).find(({id}) => id === task.itemId);
  return {
    prevProcItems: done.filter(({procId}) => Number(procId) < Number(task.procId)),
    completedProcItems: done,
    projectDetails: [{...item, ...tellItem(order, task.itemId)}],
    accessories: order?.accessories,
  };
}

/** Changes the tasks whose ids were sent. */
export function changeTasks({company, sent}: Call, change: (task: Row) => Fields) {
  // Ids arrive as one text under any of three names, the first present one winning: '12,15'
  // changes tasks 12 and 15 in turn.
  const ids = textOf(sent.btIds ?? sent.taskIds ?? sent.id).split(',');
  for (const id of ids) renWu.change(company, Number(id), change);
}

/** Whoever takes tasks gets another one that nobody has yet: at most one in so many seconds. */
const PAUSE = 40_000;
/**
 * The time is kept per company, so one staffer's new task makes everybody in that company wait.
 * Weak keys let a company that is no longer used be collected together with its entry.
 */
const handedOut = new WeakMap<Company, number>();

/**
 * Tells whether a task was assigned. The work is in the change it makes to the stored task, not in
 * the answer.
 */
function handOut(call: Call) {
  const {company} = call;
  const maker = stafferOf(call);
  // An unknown user and one who is not receiving are turned away alike. Without an entry the last
  // time counts as 0, so the first request need not wait.
  if (maker?.receiving !== 'Y' || Date.now() < (handedOut.get(company) ?? 0) + PAUSE) return false;
  // A task suits only if the department of its work centre is the staffer's own. The search runs
  // from the end of the rows.
  const free = renWu
    .rows(company)
    .findLast((task) => isOpen(task) && !task.makerId && departmentOf(task.wcId) === maker.departmentId);
  if (!free) return false;
  // The pause starts only once a task has been found; a request that finds none leaves the next
  // one free to try at once.
  handedOut.set(company, Date.now());
  // The short time drops the year by cutting the first five characters; the long one is kept for
  // sorting by DIST_DATE.
  renWu.change(company, free.id, () => ({
    makerId: maker.id,
    distTime: now().slice(5),
    distTimeLong: now(),
    urge: 'Y',
  }));
  return true;
}

/** The same list has the finished tasks of everybody and the user's own. */
const ofMaker = ({sent, ...call}: Call) => ({
  ...call,
  sent: sent.owned === 'Y' ? {...sent, makerId: sent.stafId} : sent,
});

/** Whoever looks for ended tasks means the days on which they were ended. */
const byStopTime = ({sent: {startDate, endDate, ...sent}, ...call}: Call) => ({
  ...call,
  sent: {...sent, stopStartDate: startDate, stopEndDate: endDate},
});

/**
 * The type is written out because the answers below refer to renWu itself, so it cannot simply be
 * inferred from them. Of the filters, taskStatus 'P' selects paused tasks, 'D' those not paused
 * that have a maker, and any other value those not paused without one.
 */
export const renWu: DocumentKind = new DocumentKind({
  path: '/v1/api/business/task',
  number: ['taskCode', 'RW'],
  // Orders that are not examined get no tasks. The nested flatMap turns orders, items and steps
  // into one flat list.
  seed: (company, chance) =>
    latestOrders(company, 300, 40, ({examined}) => examined === 'Y').flatMap(({order, age}) =>
      (order.items as Fields[]).flatMap((item) => seedTasks(company, order, item, age, chance)),
    ),
  search: ['billCode', 'customerName'],
  filters: {
    ...same('urge makerId operId'),
    tallySetIds: [among, 'tallySetId'],
    wcIds: [among, 'wcId'],
    procIds: [among, 'procId'],
    processName: [contains, 'processName'],
    content: [contains, 'content'],
    departmentId: [
      (wanted) => {
        // The general management heads everybody.
        const ids = new Set(departmentsUnder(Number(wanted)).map(({id}) => id));
        // The set is built once per request value and then used for every row. The value '1' skips
        // it.
        return (value) => wanted === '1' || ids.has(Number(value));
      },
      'departmentId',
    ],
    taskStatus: [
      (wanted) =>
        (stop, {makerId}) =>
          wanted === 'P' ? stop === 'Y' : stop !== 'Y' && Boolean(makerId) === (wanted === 'D'),
      'stop',
    ],
    startDate: [from, 'orderDate'],
    endDate: [until, 'orderDate'],
    startCompleteTime: [from, 'compTimeLong'],
    endCompleteTime: [until, 'compTimeLong'],
    stopStartDate: [from, 'stopTime'],
    stopEndDate: [until, 'stopTime'],
  },
  sorts: {
    DELIVER_DATE_D: 'deliverDate',
    DELIVER_DATE_A: 'deliverDate',
    COMP_DATE_D: 'compTimeLong',
    COMP_DATE_A: 'compTimeLong',
    DIST_DATE_D: 'distTimeLong',
    DIST_DATE_A: 'distTimeLong',
    OPER_DATE_D: 'stopTime',
    OPER_DATE_A: 'stopTime',
  },
  events: {
    OPEN: isOpen,
    // Nobody's tasks have makerId 0, while an unknown user gives undefined, so such a user sees
    // none rather than all the unassigned ones.
    MINE: (task, call) => isOpen(task) && task.makerId === stafferOf(call)?.id,
    DONE: ({state}) => state === 'DONE',
    ENDED: ({state}) => state === 'ENDED',
  },
  references: {
    makerId: [createStaff(), {makerName: 'stafferName'}],
    operId: [createStaff(), {operName: 'stafferName'}],
    procId: [processes, {processName: 'processName'}],
  },
  // These fields are taken from the order instead of being seeded with the task. The department is
  // the exception: it follows the work centre, so filtering by department finds who does the work,
  // not who sold it.
  complete({billId, itemId, wcId}, company) {
    const order = yeWu.get(company, billId);
    const item = ((order?.items ?? []) as Fields[]).find(({id}) => id === itemId);
    return {
      billCode: order?.billCode,
      billType: order?.billType,
      customerName: order?.customerName,
      orderDate: order?.orderDate,
      deliverDate: textOf(order?.deliverDate).slice(0, 10),
      ladiName: pickUpModes.find(({code}) => code === order?.ladiType)?.name,
      tallySetId: order?.tallySetId,
      departmentId: departmentOf(wcId),
      content: item?.finishedContent,
      cost: round(Number(item?.cost)),
    };
  },
  answers: {
    // The second argument names one of the events above. A list and its summary must pass the same
    // event and the same adapted call, or the count will not fit the rows.
    [`POST ${ServerEndpoints.renWuList}`]: (call) => renWu.list(call, 'OPEN'),
    [`POST ${ServerEndpoints.renWuListSummary}`]: (call) => ({taskCount: renWu.count(call, 'OPEN')}),
    [`POST ${ServerEndpoints.woDeRenWuList}`]: (call) => {
      // This has to run before the list is made, so that a task just assigned is already in the
      // answer.
      const hasNew = handOut(call) ? 'Y' : 'N';
      return {...renWu.list(call, 'MINE'), extra: {hasNew}};
    },
    [`POST ${ServerEndpoints.woDeRenWuListSummary}`]: (call) => ({taskCount: renWu.count(call, 'MINE')}),
    // With owned 'Y' the staffer's id becomes makerId, which the makerId filter then applies.
    [`POST ${ServerEndpoints.renWuListYWG}`]: (call) => renWu.list(ofMaker(call), 'DONE'),
    [`POST ${ServerEndpoints.renWuListSummaryYWG}`]: (call) => ({
      taskCount: renWu.count(ofMaker(call), 'DONE'),
    }),
    // The days move to the stop filters and startDate and endDate are dropped; otherwise they
    // would also restrict the order date.
    [`POST ${ServerEndpoints.renWuLogList}`]: (call) => renWu.list(byStopTime(call), 'ENDED'),
    [`POST ${ServerEndpoints.renWuLogListSummary}`]: (call) => renWu.count(byStopTime(call), 'ENDED'),
    [`GET ${ServerEndpoints.renWuDetail}/:id`]: (call) => {
      const task = renWu.find(call);
      return {...task, ...tellSteps(call.company, task)};
    },
    'GET /v1/api/business/task/urge/:id': (call) => changeTasks(call, () => ({urge: call.sent.flag})),
    [`POST ${ServerEndpoints.renWuSuspend}`]: (call) => changeTasks(call, () => ({stop: call.sent.stop})),
    // Clearing the maker leaves the task open, so handOut may give it to somebody of the same
    // department again.
    [`POST ${ServerEndpoints.renWuRelease}`]: (call) =>
      changeTasks(call, () => ({makerId: 0, distTime: '', distTimeLong: '', helpStr: ''})),
    'POST /v1/api/business/task/transfer': (call) =>
      changeTasks(call, () => ({makerId: Number(call.sent.stafIds), distTimeLong: now(), helpStr: ''})),
    'POST /v1/api/business/task/close': (call) =>
      changeTasks(call, () => ({
        state: 'ENDED',
        operId: stafferOf(call)?.id,
        stopTime: now(),
        mark: call.sent.mark,
      })),
    [`POST ${ServerEndpoints.woDeRenWuWanGong}`]: (call) => {
      const {imgBig, imgBigB, imgBigC} = call.sent;
      changeTasks(call, (task) => {
        // The state is checked on the stored task at the moment of the change. A task that was
        // ended is refused like a finished one.
        if (!isOpen(task)) throw new Refusal('任务已完工', 'The task has already been completed');
        return {state: 'DONE', progress: 100, compTimeLong: now(), imgBig, imgBigB, imgBigC};
      });
    },
  },
});
