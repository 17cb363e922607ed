/*
 * Answers the home screen's boards with numbers, by running the lists' own counts once per tile.
 * Tables tie the field names of an answer to list events or parameters, and countTasks and
 * countTiles walk through them. Staff boards differ: they count the people that findMakers and
 * findInstallers return. The caller's tally sets are passed on, but the rest of what was sent
 * mostly isn't.
 */
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {stafferOf, type Answers, type Call} from './answers';
import {day} from './company/time';
import {anZhuang, findInstallers} from './documents/anZhuang';
import type {DocumentKind} from './documents/DocumentKind';
import {renWu} from './documents/renWu';
import {lingLiao} from './documents/lingLiao';
import {songHuo} from './documents/songHuo';
import {findMakers} from './workshop';

/** The boards of the home screen. Each figure is the count of the list behind it. */

/** By field, the parameters of the list of open tasks. */
const openTasks = {
  producingCount: {taskStatus: 'D'},
  undistCount: {taskStatus: 'N'},
  stopCount: {taskStatus: 'P'},
  urgentCount: {urge: 'Y'},
};

/** `event` is what the tasks have in common: those of a department, or the user's own. */
function countTasks(call: Call, event: string, makerId?: number) {
  const {tallySetIds, departmentId} = call.sent;
  // Builds a fresh `sent` rather than adding to the caller's, so that stray parameters of the
  // board don't narrow a count. What a tile sets comes last and wins.
  const count = (kind: string, sent: Call['sent']) =>
    renWu.count({...call, sent: {tallySetIds, departmentId, ...sent}}, kind);
  return {
    ...Object.fromEntries(Object.entries(openTasks).map(([field, sent]) => [field, count(event, sent)])),
    termCount: count('ENDED', {stopStartDate: day()}),
    todayFinishedCount: count('DONE', {makerId, startCompleteTime: day(), endCompleteTime: day()}),
  };
}

/** By field, the event of the list behind it. */
type Tiles = Record<string, string>;

/**
 * A tile's number matches its list only while both use the same event, so change an event here
 * together with the list it opens.
 */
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

/** `common` is what all of them have in common, such as being the user's own. */
const countTiles = (
  call: Call,
  kind: DocumentKind,
  tiles: Tiles,
  common?: Call['sent'],
): Record<string, number> => {
  const {tallySetIds} = call.sent;
  // `common` goes into `sent` while the tile's event is a separate argument. So the user's own
  // board can send eventType MINE without overwriting TODAY or DOING.
  const count = (event: string) => kind.count({...call, sent: {tallySetIds, ...common}}, event);
  return Object.fromEntries(Object.entries(tiles).map(([field, event]) => [field, count(event)]));
};

function countMakers(call: Call) {
  // Fetched once, so the three figures describe the same moment. A maker with another procStat
  // than these is in none of them.
  const makers = findMakers(call);
  const count = (wanted: string) => makers.filter(({procStat}) => procStat === wanted).length;
  return {startCount: count('Y'), stopCount: count('N'), freeCount: count('F')};
}

export const homeBoardAnswers: Answers = {
  [`POST ${ServerEndpoints.shengChanRenWuKanBan}`]: (call) => countTasks(call, 'OPEN'),
  // Without a staffer the id is undefined, not an error.
  [`POST ${ServerEndpoints.woDeRenWuKanBan}`]: (call) => countTasks(call, 'MINE', stafferOf(call)?.id),
  [`POST ${ServerEndpoints.shengChanRenYuanZhiXingKanBan}`]: countMakers,
  [`POST ${ServerEndpoints.chuRuKuKanBan}`]: (call) => countTiles(call, lingLiao, requisitions),
  [`POST ${ServerEndpoints.songHuoRenWuKanBan}`]: (call) =>
    countTiles(call, songHuo, deliveries, {examined: 'Y'}),
  [`POST ${ServerEndpoints.anZhuangRenWuKanBan}`]: (call) =>
    countTiles(call, anZhuang, installations, {examined: 'Y'}),
  [`POST ${ServerEndpoints.woDeAnZhuangRenWuKanBan}`]: (call) =>
    countTiles(call, anZhuang, installations, {eventType: 'MINE'}),
  [`POST ${ServerEndpoints.anZhuangRenYuanZhiXingKanBan}`]: (call) => {
    const {tallySetIds} = call.sent;
    // Here the event travels inside `sent`, unlike in countTiles, so the list is fetched anew for
    // each day.
    const count = (eventType: string) => findInstallers({...call, sent: {tallySetIds, eventType}}).length;
    return {todayCount: count('TODAY'), tomorrowCount: count('TOMORROW'), afterCount: count('AFTER')};
  },
};
