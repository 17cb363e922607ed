import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {stafferOf, textOf, type Answers, type Call} from './answers';
import {day} from './company/time';
import {sum} from './documents/sums';
import {yeWu} from './documents/yeWu';
import {sumUpOutput} from './outputDetails';

/** The figures at the top of the home screen, for this month and today. */

const firstOfMonth = () => `${day().slice(0, 7)}-01`;

/** What customers have paid for the user's own orders. */
function sumUpAchievement(call: Call, startDate: string) {
  const tallySets = textOf(call.sent.tallySetIds).split(',');
  const orders = yeWu
    .rows(call.company)
    .filter(
      ({managerId, tallySetId, orderDate}) =>
        managerId === stafferOf(call)?.id &&
        tallySets.includes(textOf(tallySetId)) &&
        textOf(orderDate) >= startDate,
    );
  return sum(orders, 'collectedCost');
}

export const homeFigureAnswers: Answers = {
  [`POST ${ServerEndpoints.queryDepartmentOutputValue}`]: (call) => ({
    monthOutputValueSum: sumUpOutput(call, firstOfMonth(), day()),
    todayOutputValueSum: sumUpOutput(call, day(), day()),
  }),
  [`POST ${ServerEndpoints.queryDepartmentAchievement}`]: (call) => ({
    monthAchievementCostSum: sumUpAchievement(call, firstOfMonth()),
    todayAchievementCostSum: sumUpAchievement(call, day()),
  }),
};
