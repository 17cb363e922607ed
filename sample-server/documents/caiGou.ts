import {page, textOf, type Call} from '../answers';
import {bankAccounts, products, storehouses} from '../company/catalogue';
import {day} from '../company/time';
import {ageAt, billFilters, madeBy} from './bills';
import {DocumentKind} from './DocumentKind';
import {contains, is, same} from './filters';
import {keHu} from './keHu';
import type {Fields} from './KindData';
import {round, settle, sum} from './sums';

/** Purchases and what goes back to suppliers (采购单、退货单). */

const COUNT = 64;

/** The lines of the purchases that a request means, newest first, each with what it needs of its purchase. */
const linesOf = (call: Call) =>
  caiGou.select(call).flatMap(({items, billCode, provider, billType, purchaseDate}) =>
    (items as Fields[]).flatMap(({unit, amount, unitPrice, cost, remark, productId, productName, id}) => {
      const product = products.find((one) => one.id === productId);
      const wanted = textOf(call.sent.productTypeId);
      if (wanted && textOf(product?.productTypeId) !== wanted) return [];
      const line = {
        id,
        productName,
        productTypeName: product?.typeName,
        amount,
        unit,
        unitPrice,
        cost,
        remark,
      };
      return {...line, billCode, provider, billType, purchaseDate};
    }),
  );

/** What goes back to a supplier lessens what the company owes and pays. */
export const signOf = ({billType}: Fields) => (billType === 'BACK' ? -1 : 1);

/** What the company owes for them together; less than 0 where suppliers owe more. */
export const debtOf = (purchases: Fields[]) =>
  sum(
    purchases.map((bill) => ({debtCost: signOf(bill) * Number(bill.debtCost)})),
    'debtCost',
  );

export const caiGou: DocumentKind = new DocumentKind({
  path: '/v1/api/purchase/bill',
  number: ['billCode', 'CG'],
  seed: (company, chance) => {
    const suppliers = keHu.rows(company).filter(({estType}) => estType === 'PROVIDER');
    return Array.from({length: COUNT}, (_, index) => {
      const age = ageAt(index, COUNT, 60);
      const buyer = chance.pick(company.staffOf(10));
      const made = madeBy(buyer, '韩梅', age, chance);
      const isStocked = made.examined === 'Y' && age > 5;
      const tallySetId = chance.pick([1, 1, 2]);
      return {
        ...made,
        billType: chance.happens(0.15) ? 'BACK' : 'BUY',
        providerId: chance.pick(suppliers).id,
        purchaseDate: `${day(-age)} 09:20`,
        storehouseId: chance.pick(storehouses).id,
        contractCode: chance.happens(0.3) ? `CGHT-${index + 1}` : '',
        managerId: buyer.id,
        description: chance.pick(['常用板材补货', '灯箱项目用料', '喷绘耗材', '']),
        remark: chance.happens(0.15) ? '送货到仓库后门' : '',
        attachFile: isStocked ? '/pictures/parcel-1.png' : '',
        bankAccountId: bankAccounts.find((account) => account.tallySetId === tallySetId)?.id,
        tallySetId,
        stocked: isStocked ? 'Y' : 'N',
        paied: isStocked && age > 10 ? chance.flag(0.8) : 'N',
        items: Array.from({length: chance.whole(1, 4)}, () => {
          const {id: productId, inPric: unitPrice} = chance.pick(products);
          return {productId, unitPrice, amount: chance.whole(2, 50), remark: ''};
        }),
      };
    });
  },
  search: ['billCode', 'provider', 'contractCode', 'description'],
  filters: {
    ...billFilters('purchaseDate'),
    ...same('billType providerId paied stocked'),
    storehouseId: [is, 'stoId'],
    content: [contains, 'description'],
  },
  sorts: {BILL_CODE: 'billCode', EST_NAME: 'provider', PURCHASE_DATE: 'purchaseDate', COST: 'cost'},
  events: {TODO: ({examined}) => examined === 'N'},
  summary: (purchases, {billType}) => ({
    billCount: purchases.length,
    debtCount: purchases.filter(({debtCost}) => Number(debtCost) > 0).length,
    costSum: sum(purchases, 'cost'),
    // Returns among themselves tell what suppliers owe.
    debtCostSum: billType === 'BACK' ? sum(purchases, 'debtCost') : debtOf(purchases),
  }),
  defaults: {stocked: 'N', imprest: 0, adjustCost: 0},
  complete(purchase, company) {
    const items = (purchase.items as Fields[]).map((line) => ({
      ...line,
      unit: products.find(({id}) => id === line.productId)?.unit,
      cost: round(Number(line.amount) * Number(line.unitPrice)),
    }));
    const costSum = sum(items, 'cost');
    const cost = round(costSum + Number(purchase.adjustCost ?? 0));
    const {paid, debt, settled} = settle(cost, purchase.paied, purchase.paiedCost);
    return {
      items,
      cost,
      costSum,
      paiedCost: paid,
      debtCost: debt,
      paied: settled,
      provider: keHu.get(company, purchase.providerId)?.customerName ?? '',
      // A save calls the storehouse by the name that other documents have for it.
      stoId: purchase.storehouseId ?? purchase.stoId,
      stoName: purchase.storehouseName ?? purchase.stoName,
      storehouseId: undefined,
      storehouseName: undefined,
    };
  },
  privilege: ({billType}) => (billType === 'BUY' ? 'PURC_BUY' : 'PURC_BACK'),
  changes: {
    'POST stock': ({attachFile}, {sent}) => ({
      stocked: sent.eventType === 'STOCK' ? 'Y' : 'N',
      attachFile: sent.attachFile ?? attachFile,
    }),
  },
  answers: {
    'POST /v1/api/purchase/bill/item/list/page': (call) => page(linesOf(call), call.sent),
    'POST /v1/api/purchase/bill/item/list/stat': (call) => ({costSum: sum(linesOf(call), 'cost')}),
  },
});
