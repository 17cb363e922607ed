import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import type {Answers} from './answers';
import {baoJia} from './documents/baoJia';
import {yeWu} from './documents/yeWu';

const SAVE = `POST ${ServerEndpoints.saveOrUpdateYeWu}`;

/** An order that is made of a quotation closes it. */
export const dealAnswers: Answers = {
  [SAVE]: (call) => {
    const order = yeWu.answers[SAVE]?.(call);
    baoJia.change(call.company, call.sent.quotId, () => ({stat: 'DONE'}));
    return order;
  },
};
