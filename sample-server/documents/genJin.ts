import {textOf} from '../answers';
import {day} from '../company/time';
import {DocumentKind} from './DocumentKind';
import {same} from './filters';
import {keHu} from './keHu';

/** What was talked about with customers and suppliers (联系记录). */

const path = '/v1/api/establishment/communicate';

export const genJin: DocumentKind = new DocumentKind({
  path,
  number: ['code', 'GJ'],
  seed: (company, chance) =>
    keHu.rows(company).flatMap(({id, estType, customerName, managerName}) => {
      const count = chance.whole(0, 14);
      return Array.from({length: count}, (_, index) => ({
        createTime: `${day(3 * (index - count))} 15:20`,
        createrName: textOf(managerName) || '王芳',
        title: chance.pick(['电话回访', '上门拜访', 'Site visit', '微信沟通']),
        content: chance.pick([
          '客户对上次安装很满意，下月有新店开业',
          '需要更新报价',
          'Asked for samples',
          '',
        ]),
        estType,
        estId: id,
        estName: customerName,
        nextTime: chance.happens(0.3) ? `${day(chance.whole(1, 20))} 10:00` : '',
        attachFile: chance.happens(0.2) ? `/pictures/visit-${id}-${index}.png` : '',
      }));
    }),
  search: ['title', 'content'],
  filters: same('estId'),
  sorts: {},
  answers: {[`GET ${path}/histories/list/page`]: (call) => genJin.list(call, '')},
});
