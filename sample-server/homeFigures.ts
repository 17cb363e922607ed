import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {stafferOf, textOf, type Answers, type Call} from './answers';
import {day} from './company/time';
import type {Row} from './documents/KindData';
import {sum} from './documents/sums';
import {yeWu} from './documents/yeWu';
import {departmentsUnder} from './references';

/** The figures at the top of the home screen. There are no output records yet: they are made of the sales orders. */

/** By the first letters of a role, the day on which an order counts for it. */
const dayFields: Record<string, string> = {
  XS: 'orderDate',
  SC: 'completeTime',
  SH: 'deliverDate',
  AZ: 'deliverDate',
};

/** Of a whole team's orders, those that one person has worked on. */
const TEAM = 8;

/** It answers for the whole company. */
const GENERAL_OFFICE = 1;

function ordersOf(call: Call) {
  const {company, sent} = call;
  const tallySets = textOf(sent.tallySetIds).split(',');
  const departmentId = Number(sent.departmentId);
  const departments = new Set(departmentsUnder(departmentId).map(({id}) => id));
  const staffer = stafferOf(call);
  const isSale = textOf(sent.roleType).startsWith('XS');
  const isOfSales = (order: Row) =>
    departmentId ? departments.has(Number(order.departmentId)) : order.managerId === staffer?.id;
  const isOfTeam = ({id}: Row) => departmentId > 0 || id % TEAM === Number(staffer?.id) % TEAM;
  return yeWu
    .rows(company)
    .filter((order) => tallySets.includes(textOf(order.tallySetId)))
    .filter(departmentId === GENERAL_OFFICE ? Boolean : isSale ? isOfSales : isOfTeam);
}

/** What has been done this month and today. */
function sums(call: Call, costField: string) {
  const dayField = dayFields[textOf(call.sent.roleType).slice(0, 2)] ?? 'orderDate';
  const orders = ordersOf(call);
  const sumOf = (date: string) =>
    sum(
      orders.filter((order) => textOf(order[dayField]).startsWith(date)),
      costField,
    );
  return {month: sumOf(day().slice(0, 7)), today: sumOf(day())};
}

export const homeFigureAnswers: Answers = {
  [`POST ${ServerEndpoints.queryDepartmentOutputValue}`]: (call) => {
    const {month, today} = sums(call, 'cost');
    return {monthOutputValueSum: month, todayOutputValueSum: today};
  },
  [`POST ${ServerEndpoints.queryDepartmentAchievement}`]: (call) => {
    const {month, today} = sums(call, 'collectedCost');
    return {monthAchievementCostSum: month, todayAchievementCostSum: today};
  },
};
