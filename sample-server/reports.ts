import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, textOf, type Answers, type Call} from './answers';
import {bankAccounts, makeTypes, products} from './company/catalogue';
import {day} from './company/time';
import {caiGou, debtOf} from './documents/caiGou';
import {chuKu} from './documents/chuKu';
import {fuKuan} from './documents/fuKuan';
import type {Fields, Row} from './documents/KindData';
import {shouKuan} from './documents/shouKuan';
import {round, sum} from './documents/sums';
import {tiaoZhang} from './documents/tiaoZhang';
import {waiXie} from './documents/waiXie';
import {yeWu} from './documents/yeWu';
import {customers, itemsOf, ordersOf} from './homeCharts';
import {outputByStaffer} from './outputDetails';

/** Reports: sums and lists made of the documents that the company has. */

/** One report: its rows, and what stands above them. */
type Report = {
  list: string;
  summary?: string;
  rows: (call: Call) => Fields[];
  sums?: (rows: Fields[]) => Fields;
};

const isWithin = (date: unknown, {startDate, endDate}: Fields) =>
  (!startDate || textOf(date).slice(0, 10) >= textOf(startDate)) &&
  (!endDate || textOf(date).slice(0, 10) <= textOf(endDate));

const isFound = (row: Fields, {searchKey}: Fields) =>
  !searchKey || JSON.stringify(row).toLowerCase().includes(textOf(searchKey).toLowerCase());

/** Lines with the same material are added up, at their average price. */
function addUp(lines: Fields[], fields: string[]): Fields[] {
  const groups = new Map<string, Fields>();
  for (const line of lines) {
    const key = fields.map((field) => textOf(line[field])).join();
    const before = groups.get(key) ?? {amount: 0, cost: 0};
    const amount = round(Number(before.amount) + Number(line.amount));
    const cost = round(Number(before.cost) + Number(line.cost));
    groups.set(key, {...line, amount, cost, unitPrice: round(cost / amount)});
  }
  return [...groups.values()];
}

/** Lines are kept without the names of what they refer to. */
function nameMaterial({productId}: Fields) {
  const {productCode, productName} = products.find(({id}) => id === productId) ?? {};
  return {productCode, productName};
}

const boughtLines = ({company, sent}: Call) =>
  caiGou
    .rows(company)
    .filter(
      (bill) => isWithin(bill.purchaseDate, sent) && (!sent.billType || sent.billType === bill.billType),
    )
    .flatMap(({items, providerId, provider, billType}) =>
      (items as Fields[]).map((item) => ({
        ...item,
        id: item.productId,
        estId: providerId,
        provider,
        billType,
        ...nameMaterial(item),
      })),
    );

const paymentsTo =
  (kind: typeof caiGou, party: string) =>
  ({company}: Call) =>
    kind
      .rows(company)
      .filter(({examined, debtCost}) => examined === 'Y' && Number(debtCost) > 0)
      .map((bill) => ({...bill, id: bill[party], estName: bill.provider ?? bill.cooperator}));

function debts(call: Call): Fields[] {
  const kinds = {
    PROVIDER: paymentsTo(caiGou, 'providerId')(call),
    COOPERATOR: paymentsTo(waiXie, 'cooperatorId')(call),
  };
  return Object.entries(kinds)
    .filter(([estType]) => !call.sent.estType || call.sent.estType === estType)
    .flatMap(([estType, bills]) =>
      [...new Set(bills.map(({id}) => id))].map((id) => {
        const own = bills.filter((bill) => bill.id === id);
        return {
          id,
          estType,
          estName: own[0]?.estName,
          debtCost: estType === 'PROVIDER' ? debtOf(own) : sum(own, 'debtCost'),
          lastTransactionTime: day(-3),
        };
      }),
    );
}

/** Kinds of products with those above them, which sum them up. */
function projectTree(call: Call): Fields[] {
  const items = itemsOf(ordersOf(call));
  const rowOf = (type: (typeof makeTypes)[number]): Fields => {
    const below: number[] = makeTypes.filter(({parentId}) => parentId === type.id).map(({id}) => id);
    const own = items.filter(({makeTypeId}) => [type.id, ...below].includes(Number(makeTypeId)));
    return {
      id: type.id,
      pid: type.parentId,
      layer: type.parentId ? 2 : 1,
      makeTypeName: type.typeName,
      count: own.length,
      cost: sum(own, 'cost'),
    };
  };
  return makeTypes.map(rowOf);
}

const movements = ({company, sent}: Call): Fields[] => {
  const isOf = ({accountId, bankAccountId}: Row) =>
    !sent.bankAccountId || [accountId, bankAccountId].includes(Number(sent.bankAccountId));
  const toRow = (rcType: string, billType: string, date: string) => (bill: Row) => ({
    id: rcType === 'R' ? bill.id : bill.id + 10_000,
    rcType,
    billDate: bill[date],
    cost: bill.cost,
    billCode: bill.billCode,
    billType,
    billId: bill.id,
    costType: rcType === 'R' ? '业务收款' : '采购付款',
    description: bill.description,
  });
  return [
    ...shouKuan
      .rows(company)
      .filter(isOf)
      .map(toRow('R', 'RECEIVE_BILL', 'receiveDate')),
    ...fuKuan
      .rows(company)
      .filter(isOf)
      .map(toRow('P', 'PAY_BILL', 'payDate')),
  ].filter(({billDate}) => isWithin(billDate, sent));
};

const accountsOf = ({sent}: Call) =>
  bankAccounts.filter(
    ({bankName}) => !sent.accountType || (sent.accountType === 'CASH_ACCOUNT') === (bankName === '现金'),
  );

const reports: Report[] = [
  {
    list: ServerEndpoints.YuanGongShenChanChanZhiTJBList,
    summary: ServerEndpoints.YuanGongShenChanChanZhiTJBListSummary,
    rows: outputByStaffer,
    sums: (rows) => ({stafferCount: rows.length, outputValueSum: sum(rows, 'outputValueSum')}),
  },
  {
    list: ServerEndpoints.danJuZuoFeiLiShiList,
    rows: ({company, sent}) =>
      yeWu
        .rows(company)
        .filter(({id, createTime}) => id % 40 === 0 && isWithin(createTime, sent))
        .map(({id, billCode, createTime}) => ({
          id,
          billId: id,
          billType: 'BUSINESS_BILL',
          billName: '业务单',
          billCode,
          createrName: '王芳',
          createTime,
          reason: '客户取消',
        })),
  },
  {
    list: ServerEndpoints.caiGouWaiXieFuKuanList,
    summary: ServerEndpoints.caiGouWaiXieFuKuanListSummary,
    rows: ({company, sent}) =>
      fuKuan
        .rows(company)
        .filter(({payType, payDate}) => payType === sent.dataType && isWithin(payDate, sent))
        .filter(() => sent.payType !== 'IMPR')
        .map((bill) => ({...bill, payType: 'PAY', billDate: bill.payDate})),
    sums: (rows) => ({billCount: rows.length, costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.keHuHuiKuanHuiZongBiaoList,
    summary: ServerEndpoints.keHuHuiKuanHuiZongBiaoListSummary,
    rows: ({company, sent}) =>
      addUp(
        shouKuan.rows(company).filter(({receiveDate}) => isWithin(receiveDate, sent)),
        ['estId'],
      ).map(({estId, estName, cost}) => ({
        id: estId,
        estName,
        cost,
        imprestCost: 0,
        deduCost: 0,
        receiveCost: cost,
      })),
    sums: (rows) => ({estCount: rows.length, costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.xiaoShouHuiKuanList,
    summary: ServerEndpoints.xiaoShouHuiKuanListSummary,
    rows: ({company, sent}) =>
      shouKuan
        .rows(company)
        .filter(
          ({estId, receiveDate}) => (!sent.estId || estId === sent.estId) && isWithin(receiveDate, sent),
        )
        .filter(() => !sent.receiveType || sent.receiveType === 'RECE')
        .map((bill) => ({
          ...bill,
          receiveType: 'RECE',
          billDate: bill.receiveDate,
          bankAccountName: bankAccounts.find(({id}) => id === (bill.accountId ?? bill.bankAccountId))
            ?.accountName,
        })),
    sums: (rows) => ({billCount: rows.length, costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.keHuYingYeHuiZongBiaoList,
    summary: ServerEndpoints.keHuYingYeHuiZongBiaoListSummary,
    rows: (call) => {
      const debt = new Map(customers(ordersOf(call), 'debtCost').map(({id, cost}) => [id, cost]));
      return customers(ordersOf(call), 'cost').map(({id, name, cost}) => ({
        id,
        estName: name,
        cost,
        debtCost: debt.get(id) ?? 0,
      }));
    },
    sums: (rows) => ({
      estCount: rows.length,
      costSum: sum(rows, 'cost'),
      adjustCostSum: 0,
      collectedCostSum: round(sum(rows, 'cost') - sum(rows, 'debtCost')),
    }),
  },
  {
    list: ServerEndpoints.xiangMuYingYeHuiZongList,
    summary: ServerEndpoints.xiangMuYingYeHuiZongListSummary,
    rows: (call) =>
      addUp(
        itemsOf(ordersOf(call)).map((item) => ({...item, amount: item.squareNum})), // what its price is for
        ['makeTypeId', 'productName'],
      ).map((item) => ({...item, id: item.makeTypeId})),
    sums: (rows) => ({costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.xianJinYinHangShouZhiMingXiList,
    summary: ServerEndpoints.xianJinYinHangShouZhiMingXiListSummary,
    rows: movements,
    sums: (rows) => ({
      receiveCostSum: sum(
        rows.filter(({rcType}) => rcType === 'R'),
        'cost',
      ),
      expensesCostSum: sum(
        rows.filter(({rcType}) => rcType === 'P'),
        'cost',
      ),
    }),
  },
  {
    list: ServerEndpoints.yingFuZhangKuanList,
    summary: ServerEndpoints.yingFuZhangKuanListSummary,
    rows: debts,
    sums: (rows) => ({estCount: rows.length, debtCostSum: sum(rows, 'debtCost')}),
  },
  {
    list: ServerEndpoints.gongYingShangCaiGouHuiZongList,
    summary: ServerEndpoints.gongYingShangCaiGouHuiZongListSummary,
    rows: (call) => addUp(boughtLines(call), ['estId', 'productId', 'billType']),
    sums: (rows) => ({costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.caiLiaoCaiGouHuiZongList,
    summary: ServerEndpoints.caiLiaoCaiGouHuiZongListSummary,
    rows: (call) => addUp(boughtLines(call), ['productId']),
    sums: (rows) => ({costSum: sum(rows, 'cost')}),
  },
  {
    list: ServerEndpoints.chuKuMingXiList,
    summary: ServerEndpoints.chuKuMingXiListSummary,
    rows: ({company, sent}) =>
      chuKu
        .rows(company)
        .filter(({outDate}) => isWithin(outDate, sent))
        .flatMap(({id, billCode, outDate, outTypeName, items}) =>
          (items as Fields[])
            .filter(({productId}) => !sent.productId || productId === sent.productId)
            .map((item) => ({
              ...item,
              id,
              billCode,
              outDate,
              outTypeName,
              ...nameMaterial(item),
            })),
        ),
    sums: (rows) => ({itemCount: rows.length, costSum: sum(rows, 'cost')}),
  },
];

const listAnswers: Answers = Object.assign(
  {},
  ...reports.map(({list, summary, rows, sums}): Answers => {
    const find = (call: Call) => rows(call).filter((row) => isFound(row, call.sent));
    return {
      [`POST ${list}`]: (call) => {
        const found = find(call);
        return {...page(found, call.sent), extra: {billCount: found.length}};
      },
      ...(summary && {[`POST ${summary}`]: (call: Call) => sums?.(find(call)) ?? {}}),
    };
  }),
);

/** The adjustments and payments of a purchase. */
function relationsOf({company, sent}: Call): Fields {
  const refersTo = (field: string) => (bill: Row) =>
    (bill.items as Fields[]).some((line) => line[field] === Number(sent.id));
  const isForPurchases = ({relType, payType}: Row) => relType === 'PURCHASE_BILL' || payType === 'PURCHASE';
  return {
    adjustBills: tiaoZhang.rows(company).filter(isForPurchases).filter(refersTo('billId')),
    payBills: fuKuan
      .rows(company)
      .filter(isForPurchases)
      .filter(refersTo('purchaseBillId'))
      .map((payment) => ({...payment, billDate: payment.payDate})),
  };
}

export const reportAnswers: Answers = {
  [`GET ${ServerEndpoints.caiGouTuiHuoGuanLian}/:id`]: relationsOf,
  ...listAnswers,
  [`POST ${ServerEndpoints.xiangMuYingYeRiBaoBiaoList}`]: projectTree,
  [`POST ${ServerEndpoints.xiangMuYingYeRiBaoBiaoListSummary}`]: (call) => ({
    projectCostSum: sum(itemsOf(ordersOf(call)), 'cost'),
    favCostSum: sum(ordersOf(call), 'favCost'),
    taxCostSum: sum(ordersOf(call), 'taxCost'),
  }),
  [`POST ${ServerEndpoints.xianJinYinHangList}`]: (call) =>
    accountsOf(call).map((account) => {
      const own = movements({...call, sent: {...call.sent, bankAccountId: account.id}});
      const [income, expense] = ['R', 'P'].map((type) =>
        sum(
          own.filter(({rcType}) => rcType === type),
          'cost',
        ),
      ) as [number, number];
      const start = 50_000;
      return {
        ...account,
        startCost: start,
        receiveCost: income,
        expensesCost: expense,
        endCost: round(start + income - expense),
        addCost: round(income - expense),
      };
    }),
};
