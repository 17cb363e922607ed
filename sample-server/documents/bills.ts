import {textOf} from '../answers';
import type {Chance} from '../company/Chance';
import type {Company} from '../company/Company';
import type {Staffer} from '../company/people';
import {day} from '../company/time';
import {among, contains, from, same, until, type Filters} from './filters';
import type {Fields, Row} from './KindData';
import {yeWu} from './yeWu';

/** What the bills of many kinds have in common. */

/** The filters that all lists of bills have. `dateField` is what the kind calls its date. */
export const billFilters = (dateField: string): Filters => ({
  ...same('examined managerId createrId'),
  tallySetIds: [among, 'tallySetId'],
  remark: [contains, 'remark'],
  startDate: [from, dateField],
  endDate: [until, dateField],
  examineStartDate: [from, 'examineTime'],
  examineEndDate: [until, 'examineTime'],
});

/** Who has made a bill so many days ago, and whether somebody has examined it since. */
export function madeBy(maker: Staffer, examinerName: string, age: number, chance: Chance) {
  const date = day(-age);
  const examined = chance.flag(0.4 + age / 10);
  return {
    createTime: `${date} 09:30`,
    createrId: maker.id,
    createrName: maker.stafferName,
    examined,
    examinerName: examined === 'Y' ? examinerName : '',
    examineTime: examined === 'Y' ? `${date} 16:00` : '',
    enabled: 'Y',
  };
}

/** A picture (see `drawPicture`) as somebody has uploaded it. */
export function photo(fileName: string, picture: string, by: Staffer | undefined, uploadTime: string) {
  const filePath = `/pictures/${picture}.png`;
  return {fileName, filePath, smallImg: filePath, createrName: by?.stafferName, uploadTime};
}

/** Documents are spread evenly over so many days up to today. */
export const ageAt = (index: number, count: number, days: number) =>
  Math.floor(((count - index - 1) / count) * days);

const DAY = 86_400_000;
const ageOf = ({orderDate}: Row) => Math.round((Date.parse(day()) - Date.parse(textOf(orderDate))) / DAY);

/** The latest orders that fit, oldest first, each with the age of what follows from it: up to so many days. */
export function latestOrders(company: Company, count: number, days: number, fits: (order: Row) => boolean) {
  const orders = yeWu.rows(company).filter(fits).slice(-count);
  return orders.map((order, index) => ({
    order,
    age: Math.min(ageOf(order), ageAt(index, orders.length, days)),
  }));
}

/** What a delivery or an installation takes over from its order. */
export const boundTo = ({id, linkman, phone, address, tallySetId}: Row) => ({
  businessBillId: id,
  linkman,
  phone,
  address,
  tallySetId,
});

/** What other documents tell of an item of an order. */
export function tellItem(order: Row | undefined, itemId: unknown) {
  const item = ((order?.items ?? []) as Fields[]).find(({id}) => id === itemId);
  return {
    projectName: item?.makeTypeName,
    content: item?.finishedContent,
    productName: item?.productName,
    specification: item?.specification,
    makeRequire: item?.makeRequire,
    orderQuantity: item?.amount,
    imageSmall: item?.imageSmall,
    imageBig: item?.imageBig,
  };
}

/** Bills of the same party together, so many at most, as one receipt or payment settles them. */
export function bundle(bills: Row[], partyField: string, most: number) {
  const bundles: [Row, ...Row[]][] = [];
  for (const bill of bills) {
    const open = bundles.find(
      ([first, ...more]) =>
        first[partyField] === bill[partyField] &&
        first.tallySetId === bill.tallySetId &&
        more.length + 1 < most,
    );
    if (open) open.push(bill);
    else bundles.push([bill]);
  }
  return bundles;
}
