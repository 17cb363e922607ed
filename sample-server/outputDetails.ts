import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, search, textOf, type Answers, type Call} from './answers';
import type {Company} from './company/Company';
import {anZhuang} from './documents/anZhuang';
import {chanZhi} from './documents/chanZhi';
import type {Fields} from './documents/KindData';
import {round, sum} from './documents/sums';
import {yeWu} from './documents/yeWu';
import {departmentsUnder} from './references';

/** What people have earned (产值明细): by a share of an order, by the piece, or by an output record. */

type Earned = Fields & {
  /** By whom and when, and in whose books. */
  stafferId: unknown;
  date: string;
  tallySetId: unknown;
  outputValue: number;
};

/** Output records name the trade of their items. */
const byHand =
  (...trades: string[]) =>
  (company: Company): Earned[] =>
    chanZhi.rows(company).flatMap((record) =>
      (record.items as Fields[])
        .filter(({ovType}) => trades.includes(textOf(ovType)))
        .map(({id, stafferId, stafferName, ovType, ovStandard, description, cost}) => ({
          id,
          stafferId,
          stafferName,
          ovType,
          ovStandard,
          mark: description,
          outputValue: Number(cost),
          billCode: record.billCode,
          outDate: record.outDate,
          customerName: record.customerName,
          businessBillCode: record.businessBillCode,
          date: textOf(record.outDate),
          tallySetId: record.tallySetId,
        })),
    );

/** Every third order is paid by the piece. */
const inProduction =
  (isByPiece: boolean) =>
  (company: Company): Earned[] => {
    const workers = company.staffOf(7, 8);
    const orders = yeWu
      .rows(company)
      .filter(({completed, id}) => completed === 'Y' && (id % 3 === 0) === isByPiece);
    return orders.flatMap((order) =>
      (order.items as Fields[]).map((item) => {
        const worker = workers[Number(item.id) % workers.length];
        const [cost, amount, price] = [Number(item.cost), Number(item.amount), 4.5];
        return {
          id: item.id,
          billCode: order.billCode,
          makeTypeName: item.makeTypeName,
          stafferId: worker?.id,
          makerName: worker?.stafferName,
          distTime: `${textOf(order.completeTime).slice(0, 10)} 09:20`,
          makeDate: order.completeTime,
          content: item.finishedContent,
          proName: item.productName,
          specification: item.specification,
          makeRequire: item.makeRequire,
          processName: isByPiece ? '质检包装' : '打磨组装',
          wcName: item.wcName,
          imageSmall: item.imageSmall,
          imageBig: item.imageBig,
          times: 1,
          ...(isByPiece ? {amount, price} : {cost, makePercent: 0.2, procPerc: 0.3, percent: 100}),
          outputValue: round(isByPiece ? amount * price : cost * 0.2 * 0.3),
          date: textOf(order.completeTime),
          tallySetId: order.tallySetId,
        };
      }),
    );
  };

function byInstallations(company: Company): Earned[] {
  const done = anZhuang.rows(company).filter(({comp}) => comp === 'Y');
  return done.flatMap((installation) =>
    [...textOf(installation.setupIdStr).matchAll(/(\d+):([\d.]+)/g)].map(([, id, share]) => ({
      id: `${installation.id}-${id}`,
      stafferId: Number(id),
      businessBillCode: installation.businessBillCode,
      estName: installation.customerName,
      setupStafferName: company.staffer(id)?.stafferName,
      completedDate: installation.compTime,
      description: installation.setupRequire,
      cost: installation.cost,
      setupOutputValue: 0.5,
      percent: Number(share),
      imageSmall: installation.examImgSmall,
      outputValue: round(Number(installation.cost) * 0.5 * Number(share)),
      date: textOf(installation.compTime),
      tallySetId: installation.tallySetId,
    })),
  );
}

const bySales = (company: Company): Earned[] =>
  yeWu.rows(company).map((order) => ({
    id: order.id,
    stafferId: order.managerId,
    orderDate: order.orderDate,
    closeDate: order.closed === 'Y' ? order.completeTime : '',
    estName: order.customerName,
    businessBillCode: order.billCode,
    description: order.description,
    businessManagerName: order.managerName,
    outputValue: round(Number(order.cost) * 0.03),
    date: textOf(order.orderDate),
    tallySetId: order.tallySetId,
  }));

/** By the first letters of a role and the kind that is asked for. */
const sources: Record<string, Record<string, (company: Company) => Earned[]>> = {
  SC: {AMOUNT_RATIO: inProduction(false), COUNT_PIECE: inProduction(true), MANUAL_ASSIGN: byHand('制作')},
  SH: {MANUAL_ASSIGN: byHand('送货')},
  AZ: {AMOUNT_RATIO: byInstallations, MANUAL_ASSIGN: byHand('安装')},
  XS: {AMOUNT_RATIO: bySales, MANUAL_ASSIGN: byHand('营销', '接单', '跟单')},
};

/** It sees what the whole company has earned. */
const GENERAL_OFFICE = 1;

/** Heads see the department that they ask for, staff what they have earned themselves. */
function select({company, account, sent}: Call) {
  const roleType = textOf(sent.roleType);
  const kinds = sources[roleType.slice(0, 2)] ?? {};
  const departmentId = Number(sent.departmentId) || GENERAL_OFFICE;
  const departments = new Set(departmentsUnder(departmentId).map(({id}) => id));
  const isOfDepartment = ({stafferId}: Earned) =>
    departmentId === GENERAL_OFFICE || departments.has(Number(company.staffer(stafferId)?.departmentId));
  const tallySets = textOf(sent.tallySetIds).split(',');
  const [startDate, endDate] = [textOf(sent.startDate), textOf(sent.endDate) || '9'];
  const person = roleType.endsWith('FZR')
    ? textOf(sent.makerId ?? sent.setupId ?? sent.businessManagerId)
    : textOf(account.stafferId);
  const rows = Object.entries(kinds)
    .filter(([kind]) => !sent.eventType || kind === sent.eventType)
    .flatMap(([, getRows]) => getRows(company))
    .filter(
      (row) =>
        tallySets.includes(textOf(row.tallySetId)) &&
        row.date.slice(0, 10) >= startDate &&
        row.date.slice(0, 10) <= endDate &&
        (person ? textOf(row.stafferId) === person : isOfDepartment(row)),
    );
  const fields = ['billCode', 'businessBillCode', 'stafferName', 'makerName', 'setupStafferName'];
  return search(rows, fields, sent.searchKey).toSorted((a, b) => b.date.localeCompare(a.date));
}

/** What a role has earned on these days, in all ways together. */
export const sumUpOutput = (call: Call, startDate: string, endDate: string) =>
  sum(select({...call, sent: {...call.sent, startDate, endDate, eventType: undefined}}), 'outputValue');

/** The heads whose details say what a team has earned, by the team's name in rankings. */
const heads: Record<string, string> = {PRODUCER: 'SCFZR', DELIVER: 'SHFZR', SETUPER: 'AZFZR'};

/** What each person of a team has earned, in all ways together; without a team's name that of all teams. */
export function outputByStaffer(call: Call): Fields[] {
  const head = heads[textOf(call.sent.eventType)];
  const earned = (head ? [head] : [...Object.values(heads), 'XSFZR']).flatMap((roleType) =>
    select({...call, sent: {...call.sent, roleType, eventType: undefined, searchKey: undefined}}),
  );
  return call.company.staff
    .map(({id, stafferName, departmentName}) => ({
      id,
      stafferName,
      departmentName,
      outputValueSum: sum(
        earned.filter(({stafferId}) => stafferId === id),
        'outputValue',
      ),
    }))
    .filter(({outputValueSum}) => outputValueSum > 0);
}

const lists = (call: Call) => page(select(call), call.sent);
const sums = (call: Call) => {
  const rows = select(call);
  return {outputCount: rows.length, outputValueSum: sum(rows, 'outputValue')};
};

export const outputDetailsAnswers: Answers = {
  [`POST ${ServerEndpoints.chanZhiMingXiList}`]: lists,
  [`POST ${ServerEndpoints.chanZhiMingXiListSummary}`]: sums,
  [`POST ${ServerEndpoints.songHuoChanZhiMingXiList}`]: lists,
  [`POST ${ServerEndpoints.songHuoChanZhiMingXiListSummary}`]: sums,
  [`POST ${ServerEndpoints.anZhuangChanZhiMingXiList}`]: lists,
  [`POST ${ServerEndpoints.anZhuangChanZhiMingXiListSummary}`]: sums,
  [`POST ${ServerEndpoints.xiaoShouChanZhiMingXiList}`]: lists,
  [`POST ${ServerEndpoints.xiaoShouChanZhiMingXiListSummary}`]: sums,
};
