import {now} from '../company/time';
import {textOf} from '../answers';
import {DocumentKind} from './DocumentKind';
import {same} from './filters';
import {keHu} from './keHu';

/** Pictures attached to what is no document, such as a customer. */

const path = '/v1/api/accessory';

export const fuJian: DocumentKind = new DocumentKind({
  path,
  number: ['code', 'FJ'],
  seed: (company, chance) =>
    keHu.rows(company).flatMap(({id}) =>
      Array.from({length: chance.whole(0, 2)}, (_, index) => ({
        createTime: now(),
        agentType: 'ESTABLISHMENT',
        agentId: id,
        filePath: `/pictures/shop-${id}-${index}.png`,
      })),
    ),
  search: ['filePath'],
  filters: same('agentType agentId'),
  sorts: {},
  answers: {
    [`GET ${path}/list/:agentType/:agentId`]: (call) => fuJian.select(call).reverse(),
    [`POST ${path}/upload/save`]: (call) => {
      const {agentType, agentId, netUrl} = call.sent;
      fuJian
        .rows(call.company)
        .push({id: call.company.nextId++, agentType, agentId, filePath: textOf(netUrl)});
    },
    [`PUT ${path}/remove/:id`]: (call) => fuJian.remove(call),
  },
});
