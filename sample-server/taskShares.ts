import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {textOf, type Answers} from './answers';
import type {Fields} from './documents/KindData';
import {changeTasks, renWu} from './documents/renWu';
import {round, sum} from './documents/sums';

/** How the output of a task is shared among its maker and those who help. */
export const taskShareAnswers: Answers = {
  [`GET ${ServerEndpoints.queryTaskSplitInfo}`]: ({company, sent}) => {
    const task = renWu.get(company, Number(sent.btId));
    const helpers = (task?.shares ?? []) as Fields[];
    const perc = String(round(1 - sum(helpers, 'perc')));
    const maker = {stafId: task?.makerId, stafName: task?.makerName, perc, isMng: 'Y'};
    return [...helpers, maker];
  },
  [`POST ${ServerEndpoints.taskSplit}`]: (call) => {
    const {company, sent} = call;
    const parts = textOf(sent.percStr).split(',');
    const shares = textOf(sent.stafIds)
      .split(',')
      .map((id, place) => ({
        stafId: Number(id),
        stafName: company.staffer(id)?.stafferName,
        perc: parts[place] ?? '0',
        isMng: 'N',
      }))
      .filter(({perc}) => Number(perc) > 0);
    changeTasks(call, ({makerName}) => ({
      shares,
      helpStr: [{stafName: makerName, perc: round(1 - sum(shares, 'perc'))}, ...shares]
        .map(({stafName, perc}) => `[${textOf(stafName)} ${perc}]`)
        .join(''),
    }));
  },
};
