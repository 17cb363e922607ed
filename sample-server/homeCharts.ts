/*
 * Turns stored documents into the figures behind the home screen's charts. Most answers start at
 * ordersOf, which narrows the sales orders to examined ones of the chosen tally sets and days,
 * then go through group, which sums them by name, and end by renaming fields to what the chart
 * expects. Rankings are listed in one table, from which a short and a paged answer are made for
 * each. Nothing is cached: figures are worked out anew on each call.
 */
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, textOf, type Answers, type Call} from './answers';
import {customerTypes, deliveryAreas, feeTypes} from './company/catalogue';
import {day} from './company/time';
import {caiGou, debtOf} from './documents/caiGou';
import {feiYong} from './documents/feiYong';
import {keHu} from './documents/keHu';
import type {Fields, Row} from './documents/KindData';
import {round, sum} from './documents/sums';
import {songHuo} from './documents/songHuo';
import {ownDeliveries} from './deliveryRoutes';
import {outputByStaffer} from './outputDetails';
import {waiXie} from './documents/waiXie';
import {yeWu} from './documents/yeWu';

/** Charts and rankings of the home screen, made of the sales orders. */

const isWithin = (date: unknown, {startDate, endDate}: Fields) =>
  (!startDate || textOf(date).slice(0, 10) >= textOf(startDate)) &&
  (!endDate || textOf(date).slice(0, 10) <= textOf(endDate));

const isExamined = ({examined}: Row) => examined === 'Y';

/** The examined orders of the chosen tally sets and days. */
export function ordersOf({company, sent}: Call) {
  // The ids arrive as text such as "1,2", and includes compares strictly, so the order's own id is
  // turned into text as well.
  const tallySets = textOf(sent.tallySetIds).split(',');
  return yeWu
    .rows(company)
    .filter(({tallySetId, examined}) => examined === 'Y' && tallySets.includes(textOf(tallySetId)))
    .filter(({orderDate}) => isWithin(orderDate, sent));
}

const nameOf = (types: readonly {id: number; typeName: string}[], typeId: unknown) =>
  types.find(({id}) => id === typeId)?.typeName ?? '';

type Group = {id?: unknown; name: string; department?: string; cost: number};

/** Sums by who or what they belong to, the largest first. */
export function group(
  rows: Fields[],
  describe: (row: Fields) => Omit<Group, 'cost'>,
  costField: string,
): Group[] {
  // The name is the key, so two customers with the same name would share one sum. Rows of 100 for
  // A, 250 for B and 200 for A give A 300, then B 250.
  const groups = new Map<string, Group>();
  for (const row of rows) {
    const group = describe(row);
    // Rounded at each step so that fractions don't pile up. A row without the field adds 0, and a
    // row without a name is left out below. Id and department are those of the group's last row.
    const cost = round((groups.get(group.name)?.cost ?? 0) + Number(row[costField] ?? 0));
    if (group.name) groups.set(group.name, {...group, cost});
  }
  return [...groups.values()].sort((one, other) => other.cost - one.cost);
}

export const customers = (orders: Row[], costField: string) =>
  group(orders, ({customerId, customerName}) => ({id: customerId, name: textOf(customerName)}), costField);
export const itemsOf = (orders: Row[]) => orders.flatMap(({items}) => (items as Fields[] | undefined) ?? []);
const projects = (orders: Row[]) =>
  group(itemsOf(orders), ({makeTypeName}) => ({name: textOf(makeTypeName)}), 'cost');

/** A whole ranking comes page by page; the home screen asks for its first places only. */
type Ranking = {path: string; detail: string; rank: (call: Call) => Fields[]};

/**
 * Numbers follow the order of the groups, so these must come sorted and filtered: leaving out rows
 * afterwards would tear gaps. Equal sums still get different places.
 */
const ranked = (groups: Group[], toRow: (group: Group) => Fields) =>
  groups.map((each, index) => ({...toRow(each), rankNumber: index + 1}));
const rankedCustomers = (costField: string) => (call: Call) =>
  ranked(
    customers(ordersOf(call), costField).filter(({cost}) => cost > 0),
    ({id, name, cost}) => ({id, customerName: name, costSum: cost}),
  );

/**
 * toSorted works on a copy, so the rows from outputByStaffer keep their order.
 */
const rankedStaff = (call: Call): Fields[] =>
  outputByStaffer(call)
    .toSorted((one, other) => Number(other.outputValueSum) - Number(one.outputValueSum))
    .map((row, index) => ({...row, rankNumber: index + 1}));

/** The deliveries of a day, by area and time of day. */
function areasOf({company, sent}: Call, deliveries = songHuo.rows(company)) {
  // Keyed by area and time of day together, so one area has an entry for each time at which it has
  // deliveries. Deliveries without an area gather under id 0 with an empty name.
  const areas = new Map<string, {id: number; name: string; deliverDateExt: string; count: number}>();
  for (const {deliverAreaId, deliverDate, deliverDateExt} of deliveries) {
    if (!isWithin(deliverDate, sent)) continue;
    const id = Number(deliverAreaId) || 0;
    const time = textOf(deliverDateExt);
    const name = deliveryAreas.find((area) => area.id === id)?.areaName ?? '';
    const count = (areas.get(`${id}${time}`)?.count ?? 0) + 1;
    areas.set(`${id}${time}`, {id, name, deliverDateExt: time, count});
  }
  return [...areas.values()];
}

const rankings: Ranking[] = [
  {
    path: ServerEndpoints.KeHuYingShouPaiHangChart,
    detail: ServerEndpoints.KeHuYingShouPaiHangChartDetail,
    rank: rankedCustomers('debtCost'),
  },
  {
    path: ServerEndpoints.KeHuHuiKuanPaiHangChart,
    detail: ServerEndpoints.KeHuHuiKuanPaiHangChartDetail,
    rank: rankedCustomers('collectedCost'),
  },
  {
    path: ServerEndpoints.KeHuXiaoShouPaiHangChart,
    detail: ServerEndpoints.KeHuXiaoShouPaiHangChartDetail,
    rank: rankedCustomers('cost'),
  },
  {
    path: ServerEndpoints.XiangMuXiaoShouPaiHangChart,
    detail: ServerEndpoints.XiangMuXiaoShouPaiHangChartDetail,
    rank: (call) => ranked(projects(ordersOf(call)), ({name, cost}) => ({projectName: name, costSum: cost})),
  },
  {
    path: ServerEndpoints.YeWuYuanDingDanYeJiPaiHangChart,
    detail: ServerEndpoints.YeWuYuanDingDanYeJiPaiHangChartDetail,
    rank: (call) =>
      ranked(
        group(
          ordersOf(call),
          ({managerId, managerName, departmentName}) => ({
            id: managerId,
            name: textOf(managerName),
            department: textOf(departmentName),
          }),
          'cost',
        ),
        ({id, name, department, cost}) => ({
          id,
          businessName: name,
          departmentName: department,
          achievementCostSum: cost,
        }),
      ),
  },
  {
    path: ServerEndpoints.YuanGongChanZhiPaiHangChart,
    detail: ServerEndpoints.YuanGongChanZhiPaiHangChartDetail,
    rank: rankedStaff,
  },
  {
    path: ServerEndpoints.YuanGongJiFenPaiHangChart,
    detail: ServerEndpoints.YuanGongJiFenPaiHangChartDetail,
    // Points are a hundredth of the output value: 12,345 gives 123. The places were given before
    // rounding, so people with equal points can still have different ones.
    rank: (call) =>
      rankedStaff(call).map(({outputValueSum, ...row}) => ({
        ...row,
        integralCount: Math.round(Number(outputValueSum) / 100),
      })),
  },
];

const rankingAnswers: Answers = Object.assign(
  {},
  ...rankings.map(({path, detail, rank}): Answers => ({
    // A missing or zero recordNumber turns into undefined, and slice then returns the whole
    // ranking.
    [`POST ${path}`]: (call) => rank(call).slice(0, Number(call.sent.recordNumber) || undefined),
    [`POST ${detail}`]: (call) => {
      const rows = rank(call);
      // The count covers the whole ranking, not just the page sent.
      return {...page(rows, call.sent), extra: {customerCount: rows.length, costSum: sum(rows, 'costSum')}};
    },
  })),
);

/** The first and the last day of each part of a period: months of a year, days of a month. */
function periods({startDate, endDate, eventType}: Fields) {
  // The length cuts a date to its part: 7 characters leave "2024-05", 10 leave "2024-05-17". The
  // Set then holds a month once, however many of its days pass.
  const length = eventType === 'YEAR' ? 7 : 10;
  const names = new Set<string>();
  // Walks from 400 days back up to today, so the parts come out oldest first, and days to come get
  // no place in the chart.
  for (let offset = -400; offset <= 0; offset++) {
    const date = day(offset);
    if (date >= textOf(startDate) && date <= textOf(endDate)) names.add(date.slice(0, length));
  }
  return [...names];
}

export const homeChartAnswers: Answers = {
  ...rankingAnswers,
  [`POST ${ServerEndpoints.KeHuXiaoShouPaiHangChartDetailSummary}`]: (call) => {
    const ranking = customers(ordersOf(call), 'cost');
    return {customerCount: ranking.length, costSum: sum(ranking, 'cost')};
  },
  [`POST ${ServerEndpoints.XiangMuXiaoShouPaiHangChartDetailSummary}`]: (call) => ({
    costSum: sum(projects(ordersOf(call)), 'cost'),
  }),
  [`POST ${ServerEndpoints.XiangMuYingYeEZhanBiChart}`]: (call) =>
    projects(ordersOf(call)).map(({name, cost}) => ({projectName: name, projectItemCostSum: cost})),
  // The type is looked up through the customer's record. If the customer or the type isn't found,
  // the name is empty and group drops the order from the chart.
  [`POST ${ServerEndpoints.KeHuLeiBieXiaoShouEZhanBiChart}`]: (call) =>
    group(
      ordersOf(call),
      ({customerId}) => ({
        name: nameOf(customerTypes, keHu.get(call.company, customerId)?.estTypeId),
      }),
      'cost',
    ).map(({name, cost}) => ({customerCategoryName: name, orderCostSum: cost})),
  [`POST ${ServerEndpoints.FeiYongZhiChuGouChengChart}`]: ({company, sent}) => {
    const expenses = feiYong.rows(company).filter(({feeDay}) => isWithin(feeDay, sent));
    return group(itemsOf(expenses), ({feeTypeId}) => ({name: nameOf(feeTypes, feeTypeId)}), 'cost').map(
      ({name, cost}) => ({feeTypeName: name, feeCostSum: cost}),
    );
  },
  [`POST ${ServerEndpoints.YingShouZhangLingGouChengChart}`]: (call) => {
    const ages = [30, 90, 180, 400];
    // Only the tally sets are passed on, since the chosen days would cut off the older debts that
    // this chart is about.
    const orders = ordersOf({...call, sent: {tallySetIds: call.sent.tallySetIds}});
    // Each age is the upper end of a range that starts where the one before ends. "30–90" runs
    // from day(-90) to day(-31), and the first range starts at day(-30), so no order is counted
    // twice. Sums are given in ten thousands: 25,000 becomes 2.5.
    return ages.map((days, index) => ({
      dateRangeType: `${ages[index - 1] ?? 0}–${days}`,
      debtCostSum:
        sum(
          orders.filter(({orderDate}) =>
            isWithin(orderDate, {startDate: day(-days), endDate: day(-(ages[index - 1] ?? 0) - 1)}),
          ),
          'debtCost',
        ) / 10_000,
    }));
  },
  [`POST ${ServerEndpoints.XiaoShouQuShiChart}`]: (call) =>
    periods(call.sent).map((period) => {
      // Works because a period is the beginning of its dates: "2024-05" fits all days of that
      // month. The label drops what the chart needn't repeat, leaving "24-05" for a year and
      // "05-17" for days.
      const orders = ordersOf(call).filter(({orderDate}) => textOf(orderDate).startsWith(period));
      const cost = sum(orders, 'cost');
      return {
        period: period.slice(call.sent.eventType === 'YEAR' ? 2 : 5),
        businessCostSum: cost,
        targetCostSum: 60_000,
        hisSameBusinessCostSum: round(cost * 0.8),
      };
    }),
  [`POST ${ServerEndpoints.XianJinShouZhiChart}`]: (call) => {
    const income = sum(ordersOf(call), 'collectedCost');
    // Spending is taken as a fixed share of income: 1,000 in gives 600 out and 400 added.
    const expenditure = round(income * 0.6);
    return {
      incomeAmountSum: income,
      expenditureAmountSum: expenditure,
      addAmountSum: round(income - expenditure),
    };
  },
  [`POST ${ServerEndpoints.XianJinShouZhiDetail}`]: (call) => {
    const income = sum(ordersOf(call), 'collectedCost');
    // The shares match the chart above: 0.9 and 0.1 make up the income, 0.4 and 0.2 the 0.6 spent.
    // Change them together.
    return [
      {
        bankName: '工商银行',
        accountName: '基本户',
        businessCostSum: round(income * 0.9),
        purchaseCostSum: round(income * 0.4),
      },
      {
        bankName: '现金',
        accountName: '备用金',
        otherCostSum: round(income * 0.1),
        feeCostSum: round(income * 0.2),
      },
    ];
  },
  [`POST ${ServerEndpoints.YingShouYingFuChart}`]: (call) => ({
    collectionCostSum: sum(ordersOf(call), 'debtCost'),
    cooperPaymentCostSum: sum(waiXie.rows(call.company).filter(isExamined), 'debtCost'),
    purchasePaymentCostSum: debtOf(caiGou.rows(call.company).filter(isExamined)),
  }),
  [`POST ${ServerEndpoints.woDeSongHuoRenWuKanBan}`]: (call) => {
    const own = ownDeliveries(call);
    // Passing the user's own deliveries replaces the default, which is all of the company's.
    const tasks = areasOf(call, own).map(({name, count, ...area}) => ({
      ...area,
      areaName: name,
      deliverTaskCount: count,
    }));
    // Signed deliveries are counted by the day of signing, open ones by the day they are due. One
    // due earlier but signed within the chosen days thus counts as signed.
    return {
      tasks,
      todaySignCount: own.filter(({signTime}) => isWithin(signTime, call.sent)).length,
      todayNotSignCount: own.filter(
        ({signed, deliverDate}) => signed === 'N' && isWithin(deliverDate, call.sent),
      ).length,
    };
  },
  [`POST ${ServerEndpoints.songHuoRenWu}`]: (call) =>
    areasOf(call).map(({name, count, ...area}) => ({
      ...area,
      deliverAreaName: name,
      deliverBillCount: count,
    })),
};
