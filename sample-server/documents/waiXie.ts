import {page, stafferOf, textOf, type Call} from '../answers';
import {bankAccounts} from '../company/catalogue';
import {day, now} from '../company/time';
import {billFilters, latestOrders, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, from, same, until} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {round, settle, sum} from './sums';
import {completeItem, moveItems, yeWu} from './yeWu';

/** Outsourcing orders (外协单): what others make for the company, mostly for its own sales orders. */

const isOutsourced = ({coopAmount}: Fields) => Number(coopAmount) > 0;

/** Whether all, some or none of the pieces have come back. */
function gatheredOf(items: Fields[]) {
  if (items.every(({amount, gatheredAmount}) => Number(gatheredAmount) >= Number(amount))) return 'Y';
  return items.some(({gatheredAmount}) => Number(gatheredAmount) > 0) ? 'P' : 'N';
}

/** The items of the orders that a request means, newest first, each with the day of its order. */
const itemsOf = (call: Call) =>
  waiXie
    .select(call)
    .flatMap(({items, cooperDate}) => (items as Fields[]).map((item): Fields => ({...item, cooperDate})))
    .filter(({makeTypeId}) => !call.sent.makeTypeId || makeTypeId === Number(call.sent.makeTypeId));

export const waiXie: DocumentKind = new DocumentKind({
  path: '/v1/api/cooper/bill',
  number: ['cooperBillCode', 'WX'],
  seed: (company, chance) => {
    const cooperators = keHu.rows(company).filter(({estType}) => estType === 'COOPERATOR');
    const hasOutsourced = ({items}: Fields) => (items as Fields[]).some(isOutsourced);
    return latestOrders(company, 48, 45, hasOutsourced).map(({order, age}) => {
      const cooperator = chance.pick(cooperators);
      const maker = chance.pick(company.staffOf(6, 10));
      const made = madeBy(maker, '刘伟', age, chance);
      const gathered = made.examined === 'N' ? 'N' : age > 12 ? 'Y' : chance.pick(['Y', 'P', 'N']);
      const checked = gathered === 'Y' ? chance.flag(0.8) : 'N';
      return {
        ...made,
        cooperatorId: cooperator.id,
        linkman: cooperator.linkman,
        phone: cooperator.linkmanPhone,
        address: cooperator.address,
        cooperDate: `${day(-age)} 10:00`,
        gatherDate: `${day(7 - age)} 17:00`,
        description: order.description,
        remark: '',
        gatherRequire: chance.happens(0.3) ? '送到本厂后道包装车间' : '',
        imprest: 0,
        favCost: 0,
        bankAccountId: bankAccounts.find(({tallySetId}) => tallySetId === order.tallySetId)?.id,
        payModeId: chance.whole(1, 3),
        tallySetId: order.tallySetId,
        departmentId: maker.departmentId,
        managerId: maker.id,
        checked,
        checkName: checked === 'Y' ? maker.stafferName : '',
        checkTime: checked === 'Y' ? `${day(-Math.floor(age / 2))} 11:00` : '',
        paied: checked === 'Y' && age > 10 ? chance.flag(0.8) : 'N',
        accessories: [],
        items: (order.items as Fields[]).filter(isOutsourced).map((item) => ({
          makeTypeId: item.makeTypeId,
          productId: item.productId,
          width: item.width,
          height: item.height,
          lengthType: item.lengthType,
          specification: item.specification,
          priceType: item.priceType,
          finishedContent: item.finishedContent,
          makeRequire: item.makeRequire,
          unit: item.unit,
          amount: item.coopAmount,
          unitPrice: round(Number(item.unitPrice) * 0.6),
          imageBig: item.imageBig,
          imageSmall: item.imageSmall,
          businessBillCode: order.billCode,
          businessBillItemId: item.id,
          gatheredAmount: Math.floor(Number(item.amount) * ({Y: 1, P: 0.5}[gathered] ?? 0)),
        })),
      };
    });
  },
  search: ['cooperBillCode', 'cooperator', 'linkman', 'phone', 'description'],
  filters: {
    ...billFilters('cooperDate'),
    ...same('cooperatorId areaId gathered checked paied payModeId'),
    faved: [(wanted) => (favCost) => Number(favCost) > 0 === (wanted === 'Y'), 'favCost'],
    content: [contains, 'description'],
    gatherStartDate: [from, 'gatherDate'],
    gatherEndDate: [until, 'gatherDate'],
  },
  sorts: {
    BILL_CODE: 'cooperBillCode',
    EST_NAME: 'cooperator',
    COOPER_DATE: 'cooperDate',
    COOPER_DATE_A: 'cooperDate',
    COOPER_DATE_D: 'cooperDate',
    BILL_CODE_A: 'cooperBillCode',
    BILL_CODE_D: 'cooperBillCode',
  },
  events: {
    TODO: ({examined}) => examined === 'N',
    TO_GATHER: ({examined, gathered}) => examined === 'Y' && gathered !== 'Y',
  },
  lists: {'gather/list': 'TO_GATHER'},
  summary: (orders) => ({
    count: orders.length,
    debtCount: orders.filter(({debtCost}) => Number(debtCost) > 0).length,
    costSum: sum(orders, 'cost'),
    debtCostSum: sum(orders, 'debtCost'),
  }),
  detailFields: ['projectDetailCostSum'],
  changeSets: ['items', 'accessories'],
  defaults: {checked: 'N'},
  complete(order, company) {
    const items = (order.items as Fields[]).map(completeItem);
    const projectDetailCostSum = sum(items, 'cost');
    const cost = round(projectDetailCostSum - Number(order.favCost ?? 0) + Number(order.adjustCost ?? 0));
    const {paid, debt, settled} = settle(cost, order.paied, order.paiedCost);
    const cooperator = keHu.get(company, order.cooperatorId);
    return {
      items,
      gathered: gatheredOf(items),
      projectDetailCostSum,
      cost,
      paiedCost: paid,
      debtCost: debt,
      paied: settled,
      cooperator: cooperator?.customerName ?? '',
      areaId: cooperator?.areaId,
      billCode: undefined,
    };
  },
  move({items}, by, company) {
    const lines = items as Fields[];
    const isMeant = ({billCode}: Fields) => lines.some((line) => line.businessBillCode === billCode);
    moveItems(
      company,
      yeWu.rows(company).find(isMeant)?.id,
      'coopAmount',
      lines.map(({businessBillItemId, amount}) => ({businessBillItemId, amount: by * Number(amount)})),
    );
  },
  privilege: 'COOP',
  answers: {
    'POST /v1/api/cooper/bill/item/list/page': (call) => page(itemsOf(call), call.sent),
    // It names its orders in a way of its own.
    'POST /v1/api/cooper/bill/check': (call) => {
      const isChecked = call.sent.flag === 'Y';
      for (const id of textOf(call.sent.idStr).split(',')) {
        waiXie.change(call.company, Number(id), () => ({
          checked: isChecked ? 'Y' : 'N',
          checkName: isChecked ? stafferOf(call)?.stafferName : '',
          checkTime: isChecked ? now() : '',
        }));
      }
    },
  },
});
