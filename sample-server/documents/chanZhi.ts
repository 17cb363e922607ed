import {search, stafferOf} from '../answers';
import {outputStandards} from '../company/catalogue';
import type {Staffer} from '../company/people';
import {day} from '../company/time';
import {billFilters, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {atLeast, atMost, contains, same} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {round, sum} from './sums';

/** Output records (产值单): work that is credited by hand, mostly for a sales order. */

/** What the people of a department are paid for. */
const typeOf = ({departmentId}: Staffer) => ({2: '营销', 3: '营销', 9: '安装'})[departmentId] ?? '制作';

export const chanZhi = new DocumentKind({
  path: '/v1/api/ov/bill',
  number: ['billCode', 'CZ'],
  seed: (company, chance) =>
    latestOrders(company, 90, 60, ({examined}) => examined === 'Y').map(({order, age}) => {
      const maker = chance.pick(company.staffOf(3, 7, 8, 9));
      const colleague = chance.pick(company.staffOf(maker.departmentId));
      const ovType = maker.departmentId === 9 && chance.happens(0.6) ? '送货' : typeOf(maker);
      const workers = new Set(chance.happens(0.4) ? [maker, colleague] : [maker]);
      const [item] = order.items as Fields[];
      const isForItem = chance.happens(0.3);
      return {
        ...madeBy(maker, '刘伟', age, chance),
        outDate: day(-age),
        managerId: maker.id,
        departmentId: maker.departmentId,
        businessBillId: order.id,
        businessBillCode: order.billCode,
        businessBillItemId: isForItem ? item?.id : 0,
        estId: order.customerId,
        description: chance.pick(['加班赶工', '现场返修', '夜间施工补贴', '']),
        remark: '',
        tallySetId: order.tallySetId,
        accessories: [],
        items: [...workers].map(({id, stafferName}) => {
          const standard = chance.pick(outputStandards.filter((one) => one.ovType === ovType));
          return {
            stafferId: id,
            stafferName,
            ovType,
            ovStandardId: standard.id,
            ovStandard: standard.projectName,
            unit: standard.unit,
            unitPrice: standard.ovInfo,
            amount: chance.whole(1, 8),
            description: '',
          };
        }),
      };
    }),
  search: ['billCode', 'businessBillCode', 'customerName', 'outputStaffer'],
  filters: {
    ...billFilters('outDate'),
    ...same('departmentId estId'),
    minCost: [atLeast, 'cost'],
    maxCost: [atMost, 'cost'],
    businessBillCode: [contains, 'businessBillCode'],
    description: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', OUT_DATE: 'outDate', COST: 'cost'},
  events: {
    TODO: ({examined}) => examined === 'N',
    MINE: ({createrId}, call) => createrId === stafferOf(call)?.id,
  },
  lists: {'my/list': 'MINE'},
  summary: (records) => ({billCount: records.length, costSum: sum(records, 'cost')}),
  listFields: ['outputStaffer'],
  complete({items, estId}, company) {
    const lines = (items as Fields[]).map((line) => ({
      ...line,
      cost: round(Number(line.amount) * Number(line.unitPrice)),
    }));
    return {
      items: lines,
      cost: sum(lines, 'cost'),
      outputStaffer: lines.map((line: Fields) => line.stafferName).join('、'),
      customerName: keHu.get(company, estId)?.customerName ?? '',
    };
  },
  privilege: 'OV',
  answers: {
    'POST /v1/api/ov/standard/list': ({sent}) => search(outputStandards, ['projectName'], sent.searchKey),
  },
});
