import {Refusal, stafferOf} from '../answers';
import {day} from '../company/time';
import {ageAt} from './bills';
import {DocumentKind} from './DocumentKind';
import {among, from, same, until} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {seedItem} from './seedOrders';
import {round, sum} from './sums';
import {completeItem} from './yeWu';

/** Quotations (报价单): "QUOT" while they are open, "DONE" as an order, or "LOST". */

const COUNT = 60;

export const baoJia = new DocumentKind({
  path: '/v1/api/quotation/bill',
  number: ['billCode', 'BJ'],
  seed: (company, chance) => {
    const customers = keHu
      .rows(company)
      .filter(({estType, status}) => estType === 'CLIENT' && status === 'Y');
    return Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 60);
      const customer = chance.pick(customers);
      const {id, stafferName, departmentId} = chance.pick(company.staffOf(2, 3, 4));
      const orderDate = `${day(-age)} 10:30`;
      return {
        createTime: orderDate,
        createrId: id,
        createrName: stafferName,
        estId: customer.id,
        stat: age > 3 ? chance.pick(['DONE', 'DONE', 'QUOT', 'LOST']) : 'QUOT',
        orderDate,
        deliverDate: `${day(15 - age)} 17:00`,
        checkDate: day(45 - age),
        linkman: customer.linkman,
        phone: customer.linkmanPhone,
        address: customer.address,
        lat: customer.lat,
        lng: customer.lng,
        ladiType: customer.ladiType,
        ladingRequire: '',
        setupRequire: '',
        description: chance.pick(['新店整体形象', '年度框架报价', 'Trade fair booth', '楼层导视更新']),
        remark: '',
        areaId: customer.areaId,
        contractCode: '',
        ntId: customer.ntId,
        taxCost: 0,
        favCost: chance.happens(0.3) ? 50 : 0,
        payModeId: customer.payModeId,
        departmentId,
        managerId: id,
        followerIdStr: `;${id}:1;`,
        followerNameStr: `${stafferName} 1`,
        designerIdStr: '',
        designerNameStr: '',
        designType: customer.designType,
        tallySetId: customer.tallySetId,
        accessories: [],
        items: Array.from({length: chance.whole(1, 5)}, () => seedItem(chance, 'N', 'N')),
      };
    });
  },
  search: ['billCode', 'estName', 'linkman', 'description'],
  filters: {
    ...same('stat estId managerId createrId'),
    tallySetIds: [among, 'tallySetId'],
    startDate: [from, 'orderDate'],
    endDate: [until, 'orderDate'],
  },
  sorts: {},
  events: {MY_QUOT_BILL: ({createrId}, call) => createrId === stafferOf(call)?.id},
  summary: (quotations) => ({billCount: quotations.length, costSum: sum(quotations, 'cost')}),
  changeSets: ['items', 'accessories'],
  defaults: {stat: 'QUOT'},
  changes: {
    'POST lost': ({stat}, {sent: {lostDate, ltId, ltName, remark}}) => {
      if (stat === 'QUOT') return {stat: 'LOST', lostDate, ltId, ltName, lostRemark: remark};
      throw new Refusal('报价单已成交或已流失', 'The quotation is no longer open');
    },
  },
  complete(quotation, company) {
    const items = (quotation.items as Fields[]).map(completeItem);
    return {
      items,
      cost: round(sum(items, 'cost') + Number(quotation.taxCost) - Number(quotation.favCost)),
      estName: keHu.get(company, quotation.estId)?.customerName ?? '',
    };
  },
});
