import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {stafferOf, textOf, type Answers, type Call} from './answers';
import {day} from './company/time';
import {anZhuang} from './documents/anZhuang';
import type {DocumentKind} from './documents/DocumentKind';
import type {Row} from './documents/KindData';
import {lingLiao} from './documents/lingLiao';
import {songHuo} from './documents/songHuo';
import {yeWu} from './documents/yeWu';
import {departmentsUnder} from './references';

/** The boards of the home screen. There are no tasks yet: they are counted by the sales orders. */

type Conditions = Record<string, (order: Row) => boolean>;

/** How many examined orders of the chosen tally sets meet each condition. */
function countOrders(call: Call, conditions: Conditions) {
  const tallySets = textOf(call.sent.tallySetIds).split(',');
  const orders = yeWu
    .rows(call.company)
    .filter(({examined, tallySetId}) => examined === 'Y' && tallySets.includes(textOf(tallySetId)));
  return Object.fromEntries(
    Object.entries(conditions).map(([field, fits]) => [field, orders.filter(fits).length]),
  );
}

const isOn = (date: unknown, from: number, to = from) => {
  const wanted = textOf(date).slice(0, 10);
  return wanted >= day(from) && wanted <= day(to);
};

/** Every fourth task has nobody yet. */
const isAssigned = ({id}: Row) => id % 4 > 0;
const isToMake = ({completed, stop}: Row) => completed === 'N' && stop === 'N';

const tasks: Conditions = {
  producingCount: (order) => isToMake(order) && isAssigned(order),
  undistCount: (order) => isToMake(order) && !isAssigned(order),
  stopCount: ({completed, stop}) => completed === 'N' && stop === 'Y',
  urgentCount: (order) => isToMake(order) && order.urge === 'Y',
  termCount: ({closed, completed}) => closed === 'Y' && completed === 'N',
  todayFinishedCount: ({completeTime}) => isOn(completeTime, 0),
};

/** By field, the event of the list behind it. */
type Tiles = Record<string, string>;

const deliveries: Tiles = {
  todayCount: 'TODAY',
  tomorrowCount: 'TOMORROW',
  futureSevenCount: 'FUTURE_SEVEN',
  yesterdayCount: 'YESTERDAY',
  todaySignCount: 'TODAY_SIGN',
  notSignCount: 'NOT_SIGN',
};

const installations: Tiles = {
  todayCount: 'TODAY',
  tomorrowCount: 'TOMORROW',
  afterCount: 'AFTER',
  doingCount: 'DOING',
  notAllocCount: 'SETUP_TASK_BLUE',
  overdueCount: 'OVERDUED',
  todayCompleteCount: 'TODAY_COMPLETE',
};

const requisitions: Tiles = {getStuffOutCount: 'GET_STUFF_OUT', getStuffExamCount: 'GET_STUFF_EXAM'};

/** `eventType` is what all of them have in common, such as being the user's own. */
const countTiles = (
  call: Call,
  kind: DocumentKind,
  tiles: Tiles,
  eventType?: string,
): Record<string, number> => {
  const {tallySetIds} = call.sent;
  const count = (event: string) => kind.count({...call, sent: {tallySetIds, eventType}}, event);
  return Object.fromEntries(Object.entries(tiles).map(([field, event]) => [field, count(event)]));
};

/** Of a whole team's orders, those that one person has worked on. */
const TEAM = 8;

function countOwn(call: Call, conditions: Conditions) {
  const own = Number(stafferOf(call)?.id) % TEAM;
  const ofOwn = Object.entries(conditions).map(
    ([field, fits]) => [field, (order: Row) => order.id % TEAM === own && fits(order)] as const,
  );
  return countOrders(call, Object.fromEntries(ofOwn));
}

function countMakers({company, sent}: Call) {
  const departments = new Set(departmentsUnder(Number(sent.departmentId)).map(({id}) => id));
  const makers = company.staff.filter(({departmentId}) => departments.has(departmentId));
  const receiving = makers.filter((maker) => maker.receiving === 'Y').length;
  return {
    startCount: receiving,
    stopCount: makers.length - receiving,
    freeCount: makers.filter(({id}) => id % 3 === 0).length,
  };
}

export const homeBoardAnswers: Answers = {
  [`POST ${ServerEndpoints.shengChanRenWuKanBan}`]: (call) => countOrders(call, tasks),
  [`POST ${ServerEndpoints.woDeRenWuKanBan}`]: (call) => countOwn(call, tasks),
  [`POST ${ServerEndpoints.shengChanRenYuanZhiXingKanBan}`]: countMakers,
  [`POST ${ServerEndpoints.chuRuKuKanBan}`]: (call) => countTiles(call, lingLiao, requisitions),
  [`POST ${ServerEndpoints.songHuoRenWuKanBan}`]: (call) => countTiles(call, songHuo, deliveries),
  [`POST ${ServerEndpoints.anZhuangRenWuKanBan}`]: (call) => countTiles(call, anZhuang, installations),
  [`POST ${ServerEndpoints.woDeAnZhuangRenWuKanBan}`]: (call) =>
    countTiles(call, anZhuang, installations, 'MINE'),
  // Two people install together.
  [`POST ${ServerEndpoints.anZhuangRenYuanZhiXingKanBan}`]: (call) => {
    const {todayCount = 0, tomorrowCount = 0, afterCount = 0} = countTiles(call, anZhuang, installations);
    const people = (orders: number) => Math.min(orders * 2, 5);
    return {
      todayCount: people(todayCount),
      tomorrowCount: people(tomorrowCount),
      afterCount: people(afterCount),
    };
  },
};
