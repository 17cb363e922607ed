import {stafferOf} from '../answers';
import {products, storehouses} from '../company/catalogue';
import {day} from '../company/time';
import {billFilters, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, same} from './filters';
import type {Fields} from './KindData';
import {yeWu} from './yeWu';

/** Material requisitions (领料单), mostly for a sales order. */

export const lingLiao = new DocumentKind({
  path: '/v1/api/getstuff/bill',
  number: ['billCode', 'LL'],
  seed: (company, chance) =>
    latestOrders(company, 48, 30, ({examined}) => examined === 'Y').map(({order, age}) => {
      const maker = chance.pick(company.staffOf(7, 8, 9));
      const made = madeBy(maker, '韩梅', age, chance);
      // "A": all of it has been issued. "Y": a part.
      const outed = made.examined === 'N' ? 'N' : age > 5 ? 'A' : chance.pick(['A', 'Y', 'N']);
      const issued = {A: 1, Y: 0.5, N: 0}[outed] ?? 0;
      return {
        ...made,
        businessBillId: chance.happens(0.85) ? order.id : 0,
        getStuffDate: day(-age),
        storehouseId: chance.pick(storehouses).id,
        managerId: maker.id,
        remark: chance.happens(0.15) ? '急用，请优先发料' : '',
        outed,
        tallySetId: order.tallySetId,
        items: Array.from({length: chance.whole(1, 4)}, () => {
          const amount = chance.whole(1, 10) * 2;
          return {productId: chance.pick(products).id, amount, amountOut: amount * issued, mark: ''};
        }),
      };
    }),
  search: ['billCode', 'businessBillCode', 'estName', 'storehouseName'],
  filters: {
    ...billFilters('getStuffDate'),
    ...same('outed storehouseId'),
    billCode: [contains, 'billCode'],
  },
  sorts: {BILL_CODE: 'billCode', CREATE_DATE: 'createTime'},
  events: {
    TODO: ({examined}) => examined === 'N',
    MINE: ({createrId}, call) => createrId === stafferOf(call)?.id,
    GET_STUFF_OUT: ({examined, outed}) => examined === 'Y' && outed !== 'A',
    GET_STUFF_EXAM: ({examined}) => examined === 'N',
  },
  lists: {'my/list': 'MINE'},
  summary: (requisitions) => ({billCount: requisitions.length}),
  defaults: {outed: 'N'},
  complete({items, businessBillId}, company) {
    const order = yeWu.get(company, businessBillId);
    return {
      items: (items as Fields[]).map(({id, productId, amount, amountOut, mark}) => {
        const product = products.find((one) => one.id === productId);
        const {productCode: materialCode, productName: materialName, unit} = product ?? {};
        return {id, productId, materialCode, materialName, unit, amount, amountOut, mark};
      }),
      businessBillCode: order?.billCode ?? '',
      estName: order?.customerName ?? '',
    };
  },
  privilege: 'GET',
});
