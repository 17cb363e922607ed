import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {Refusal, stafferOf, textOf, type Answers, type Call} from './answers';
import {processes, workCenters} from './company/catalogue';
import type {Company} from './company/Company';
import {now} from './company/time';
import type {Fields, Row} from './documents/KindData';
import {yaoZhiZuo} from './documents/yaoZhiZuo';
import {yeWu} from './documents/yeWu';

/** Registration of output: how far each process of each item of an order is. */

/** One process of one item. */
type Step = {
  itemId: number;
  procId: number;
  /** What has been done, in per cent. */
  percent: number;
  isReceived: boolean;
  /** The remark and the photos of the last registration. */
  told: Fields;
  makerName?: string;
  createTime?: string;
};

const photoFields = ['imgBig', 'imgSmall', 'imgBigB', 'imgSmallB', 'imgBigC', 'imgSmallC'];

const steps = {};

export function stepOf(company: Company, itemId: number, procId: number): Step {
  const all = company.rows<Step>(steps, () => []);
  const known = all.find((step) => step.itemId === itemId && step.procId === procId);
  if (known) return known;
  // A third is still to be received where the edition has people receive their tasks.
  const step = {itemId, procId, percent: 0, isReceived: (itemId + procId) % 3 > 0, told: {}};
  all.push(step);
  return step;
}

export const idsOf = (text: unknown, separator: string | RegExp = /[,;]/) =>
  textOf(text).split(separator).filter(Boolean).map(Number);

/** Who has done it, and when. */
export const signedBy = (call: Call) => ({
  makerName: stafferOf(call)?.stafferName,
  createTime: `${now()}:00`,
});

export const itemsOf = (order?: Row) => (order?.items ?? []) as (Fields & {id: number; wcId: number})[];

/** Nobody registers what is handed out by itself. */
const isRegistered = ({wcId}: {wcId: number}) =>
  workCenters.some(({id, flowAuto}) => id === wcId && flowAuto === 'N');

export const processesAt = (wcIds: number[]) => processes.filter(({wcId}) => wcIds.includes(wcId));

export const tellProcess = (
  company: Company,
  {id, processName, wcId}: (typeof processes)[number],
  items: Row[],
) => ({
  id,
  sequCode: String(id).padStart(2, '0'),
  processName,
  wcId,
  percent: items.reduce((total, item) => total + stepOf(company, item.id, id).percent, 0),
  totalProcCount: items.length,
});

/** The items and processes that a request means. Without items it means all that go through the processes. */
function findWork({company, sent}: Call) {
  const wcIds = idsOf(sent.wcIds);
  const itemIds = idsOf(sent.itemIds ?? sent.itemId);
  const procIds = idsOf(sent.procIds);
  const items = itemsOf(yeWu.get(company, Number(sent.billId)));
  return processes
    .filter(({id, wcId}) => procIds.includes(id) && (!wcIds.length || wcIds.includes(wcId)))
    .flatMap(({id: procId, wcId, processName}) =>
      items
        .filter((item) => item.wcId === wcId && (!itemIds.length || itemIds.includes(item.id)))
        .map((item) => ({item, processName, step: stepOf(company, item.id, procId)})),
    );
}

const hasTasks = ({company}: Call) => company.info.sysCode === 'quornext';

function tellWork(call: Call, {item, processName, step}: ReturnType<typeof findWork>[number]) {
  // All items of a process together are registered by percentage, whatever else is counted.
  const isBatch = call.sent.eventType === 'NORMAL_MODE' && !call.sent.itemId;
  const isPercentage = isBatch || call.company.config.outpType === 'PERCENT';
  const left = 100 - step.percent;
  return {
    ...step.told,
    itemId: item.id,
    procId: step.procId,
    procName: processName,
    departmentName: item.wcId === 1 ? '喷绘车间' : '标识车间',
    projectName: item.makeTypeName,
    productName: item.productName,
    specification: item.specification,
    finishedContent: item.finishedContent,
    makeRequire: item.makeRequire,
    rema: String(isPercentage ? left : (Number(item.amount) * left) / 100),
    compImg: step.procId % 2 ? 'N' : 'Y',
    procPerc: isPercentage ? '0.2' : '0',
    makePerc: '1',
    times: '1',
    opType: 'AREA',
    total: String(isPercentage ? item.cost : item.amount),
    taskRece: hasTasks(call) && !step.isReceived ? 'N' : 'Y',
  };
}

function register(call: Call) {
  const {company, sent} = call;
  const work = findWork(call);
  if (!work.length) throw new Refusal('没有可登记的工序', 'There is nothing to register');
  if (hasTasks(call) && work.some(({step}) => !step.isReceived)) {
    throw new Refusal('任务未接收，不能登记产量', 'Tasks must be received first');
  }
  const isMultiple = sent.roType === 'MULT';
  const itemIds = idsOf(sent.itemIds, ';');
  const procIds = idsOf(sent.procIds, ';');
  for (const {item, step} of work) {
    const place = itemIds.findIndex((id, index) => id === item.id && procIds[index] === step.procId);
    if (isMultiple && place < 0) continue;
    const told = (field: string) => {
      const text = textOf(sent[field]);
      return isMultiple ? (text.split(';')[place] ?? '') : text;
    };
    const isPercentage = company.config.outpType === 'PERCENT' || sent.roType === 'NORMAL_MULT';
    const done = isPercentage ? Number(told('op')) : (Number(told('op')) / Number(item.amount)) * 100;
    step.percent = sent.roType === 'FAST' ? 100 : Math.min(100, step.percent + done);
    step.told = Object.fromEntries(['mark', ...photoFields].map((field) => [field, told(field)]));
    Object.assign(step, signedBy(call));
  }
  tellWorkCenters(company, Number(sent.billId));
}

/** What each work centre has to make of the order shows how far it is. */
function tellWorkCenters(company: Company, orderId: number) {
  const items = itemsOf(yeWu.get(company, orderId));
  for (const {id, wcId} of yaoZhiZuo.rows(company).filter((row) => row.orderId === orderId)) {
    const done = items
      .filter((item) => item.wcId === wcId)
      .flatMap((item) => processesAt([item.wcId]).map((process) => stepOf(company, item.id, process.id)));
    const percent = done.reduce((total, step) => total + step.percent, 0) / done.length;
    if (percent > 0) yaoZhiZuo.change(company, id, () => ({progress: Math.round(percent), maked: 'Y'}));
  }
}

export const registrationAnswers: Answers = {
  'GET /v1/api/scan/code/project/detail/:billCode': (call) => {
    const wcId = Number(call.sent.wcId);
    return itemsOf(yeWu.find(call)).filter((item) => (wcId ? item.wcId === wcId : isRegistered(item)));
  },
  'GET /v1/api/scan/code/wp/list/:itemId': ({company, sent}) => {
    const itemId = Number(sent.itemId);
    const item = yeWu
      .rows(company)
      .flatMap(itemsOf)
      .find(({id}) => id === itemId);
    return item && processesAt([item.wcId]).map((process) => tellProcess(company, process, [item]));
  },
  'GET /v1/api/scan/code/wp/list': ({company, sent}) => {
    const items = itemsOf(yeWu.get(company, Number(sent.billId)));
    return processesAt(idsOf(sent.wcIds)).map((process) =>
      tellProcess(
        company,
        process,
        items.filter(({wcId}) => wcId === process.wcId),
      ),
    );
  },
  'POST /v1/api/scan/code/registration/info': (call) => {
    const rows = findWork(call).map((work) => tellWork(call, work));
    return call.sent.eventType === 'MULT_MODE' ? rows : rows[0];
  },
  'POST /v1/api/scan/code/registration/output': register,
  [`POST ${ServerEndpoints.processTaskCheck}`]: (call) => {
    const received = findWork(call).map(({step}) => step.isReceived);
    return {hasUnrece: received.includes(false) ? 'Y' : 'N', hasRece: received.includes(true) ? 'Y' : 'N'};
  },
  [`POST ${ServerEndpoints.processTaskReceive}`]: (call) => {
    for (const {step} of findWork(call)) step.isReceived = true;
  },
};
