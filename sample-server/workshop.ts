import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, Refusal, search, textOf, type Answers, type Call} from './answers';
import {processes} from './company/catalogue';
import type {Company} from './company/Company';
import type {Staffer} from './company/people';
import {now} from './company/time';
import {renWu} from './documents/renWu';
import {changeMakeOrder} from './documents/yaoZhiZuo';
import {yeWu} from './documents/yeWu';
import {departmentsUnder} from './references';
import {idsOf, itemsOf, processesAt, signedBy, stepOf, tellProcess} from './registration';

/** The work centres and the people of the workshop: how far an order is there, and who gets which tasks. */

/** The steps of an order at one work centre. */
const stepsAt = (company: Company, billId: unknown, wcId: unknown) =>
  itemsOf(yeWu.get(company, Number(billId)))
    .filter((item) => item.wcId === Number(wcId))
    .flatMap((item) => processesAt([item.wcId]).map(({id}) => stepOf(company, item.id, id)));

function tellProgress({company, sent}: Call) {
  const items = itemsOf(yeWu.get(company, Number(sent.billIds)));
  return processesAt(idsOf(sent.wcIds)).map((process) => {
    const itemsHere = items.filter(({wcId}) => wcId === process.wcId);
    const {id: procId, ...told} = tellProcess(company, process, itemsHere);
    const done = itemsHere
      .map((item) => stepOf(company, item.id, procId))
      .filter(({percent, makerName}) => percent === 100 && makerName);
    return {
      ...told,
      procId,
      departmentName: process.wcId === 1 ? '喷绘写真车间' : '标识字牌车间',
      opType: process.percent ? '按金额' : '按面积',
      finishProcCount: told.percent ? done.length : -1,
      executors: done.map((step) => ({
        makerName: step.makerName,
        createTime: step.createTime,
        imageBig: `/pictures/facade-${step.itemId}.png`,
        imageSmall: `/pictures/facade-${step.itemId}.png`,
      })),
    };
  });
}

function completeWork(call: Call) {
  const {billId, wcId, eventType} = call.sent;
  const steps = stepsAt(call.company, billId, wcId);
  const isCompletion = eventType === 'COMP';
  if (isCompletion && steps.every(({percent}) => percent === 100)) {
    throw new Refusal('该工作中心已完工', 'The work center has already completed the order', 10_006);
  }
  for (const step of steps) Object.assign(step, {percent: isCompletion ? 100 : 0}, signedBy(call));
  changeMakeOrder(call.company, billId, wcId, {
    wcComp: isCompletion ? 'Y' : 'N',
    completeTime: isCompletion ? now() : '',
    progress: isCompletion ? 100 : 60,
  });
}

/** What one person does of one process. */
type Task = {
  stafferId: number;
  procId: number;
  stat: string;
  area?: number;
  leng?: number;
};

const tasks = {};

const isOfWorkshop = ({departmentId}: Staffer) => departmentId === 7 || departmentId === 8;

const tasksOf = (company: Company, stafferId: number) =>
  company
    .rows<Task>(tasks, () =>
      company.staff.filter(isOfWorkshop).flatMap((staffer) =>
        processes
          .filter(({wcId}) => (wcId === 1) === (staffer.departmentId === 7))
          .map(({id: procId}) => ({
            stafferId: staffer.id,
            procId,
            stat: (staffer.id + procId) % 4 ? 'Y' : 'N',
            ...(procId % 2 ? {area: procId * 12.5} : {leng: procId * 150}),
          })),
      ),
    )
    .filter((task) => task.stafferId === stafferId);

const countTasks = (company: Company, {stafferId, procId}: Task) =>
  renWu
    .rows(company)
    .filter((task) => task.state === 'OPEN' && task.makerId === stafferId && task.procId === procId).length;

const isIdle = ({id, receiving}: Staffer) => receiving === 'N' && id % 3 === 0;

export function findMakers({company, sent}: Call) {
  const departments = new Set(departmentsUnder(Number(sent.departmentId)).map(({id}) => id));
  const makers = company.staff
    .filter(isOfWorkshop)
    // The general management heads everybody.
    .filter(({departmentId}) => departments.has(1) || departments.has(departmentId))
    .map((staffer) => ({
      stafferId: staffer.id,
      stafferName: staffer.stafferName,
      possie: staffer.id % 2 ? '技工' : '',
      departmentName: staffer.departmentName,
      procStat: isIdle(staffer) ? 'F' : staffer.receiving,
      procItem: tasksOf(company, staffer.id).map((task) => ({
        ...task,
        taskCount: isIdle(staffer) ? 0 : countTasks(company, task),
        procName: processes.find(({id}) => id === task.procId)?.processName,
      })),
    }))
    .filter(({procStat}) => !sent.procStat || procStat === sent.procStat);
  return search(makers, ['stafferName'], sent.searchKey);
}

export const workshopAnswers: Answers = {
  [`POST ${ServerEndpoints.queryTaskProgress}`]: (call) => page(tellProgress(call), call.sent),
  'POST /v1/api/scan/code/start/work': (call) => {
    const {billId, wcId} = call.sent;
    for (const step of stepsAt(call.company, billId, wcId)) step.percent ||= 1;
    changeMakeOrder(call.company, billId, wcId, {maked: 'Y'});
  },
  [`POST ${ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong}`]: completeWork,
  [`POST ${ServerEndpoints.shengChanRenYuanZhiXingGuanLiList}`]: (call) => page(findMakers(call), call.sent),
  [`POST ${ServerEndpoints.shengChanRenYuanZhiXingGuanLiListSummary}`]: (call) => {
    const makers = findMakers(call);
    const taskCount = makers.flatMap(({procItem}) => procItem).reduce((sum, task) => sum + task.taskCount, 0);
    return {stafferCount: makers.length, taskCount};
  },
  // With a process only that one is switched for the staffer.
  [`POST ${ServerEndpoints.procstatOrExecutestatMutation}`]: ({company, sent}) => {
    const stat = sent.stat === 'Y' ? 'Y' : 'N';
    const staffer = company.staffer(sent.stafId);
    if (!staffer) return;
    const task = tasksOf(company, staffer.id).find(({procId}) => procId === Number(sent.procId));
    if (task) task.stat = stat;
    else if (!textOf(sent.procId)) staffer.receiving = stat;
  },
};
