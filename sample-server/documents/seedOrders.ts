/*
 * Generates sample sales orders whose states agree with their age. seedOrders picks the
 * salespeople and customers, seedOrder decides how far each order has come, and seedItem turns
 * that progress into quantities. Much of an order is copied from its customer, so keHu must have
 * suitable rows. The flags set here matter elsewhere: renWu, for one, makes tasks from examined
 * orders.
 */
import {makeTypes, workCenters} from '../company/catalogue';
import type {Chance} from '../company/Chance';
import type {Company} from '../company/Company';
import type {Staffer} from '../company/people';
import {day} from '../company/time';
import {keHu} from './keHu';
import type {Fields, Row} from './KindData';
import {seedChanges} from './orderChanges';

/**
 * Also the divisor for the age, so changing it alters how densely the year is filled, not its
 * length.
 */
const COUNT = 3200;

/** What customers order, sizes in centimetres and the price of a unit. */
export type Job = [
  makeTypeId: number,
  productId: number,
  width: number,
  height: number,
  price: number,
  text: string,
];
/**
 * Each makeTypeId should exist in makeTypes. Without a match, unit, price type and work centre
 * stay undefined, and without a work centre renWu finds no processes for the item.
 */
export const jobs: Job[] = [
  [4, 9, 60, 60, 420, '门头品牌字'],
  [5, 3, 240, 80, 680, '店招灯箱'],
  [6, 5, 600, 120, 360, '整体门头'],
  [7, 2, 40, 120, 285, '楼层导视牌'],
  [8, 21, 320, 10, 0.9, '吊顶灯条'],
  [9, 11, 500, 300, 18, '围挡喷绘'],
  [10, 12, 90, 120, 32, '促销海报'],
  [11, 13, 180, 60, 55, 'Window film, opening hours'],
  [12, 27, 80, 180, 88, '新品展架'],
  [13, 0, 21, 29.7, 12.5, 'Exhibition brochure, 24 pages'],
  [14, 0, 9, 5.4, 35, '名片'],
];

/** How much of the ordered quantity has been done. */
const shares = {Y: 1, P: 0.5, N: 0, E: 0};
/**
 * Taken from the keys of shares, so a new state cannot be used without giving its share.
 */
type Progress = keyof typeof shares;

/**
 * Draws one job and fills in an item. The two progress values set the quantities done, and 'E'
 * also switches off delivery or installation for the item.
 */
export function seedItem(chance: Chance, delivered: Progress, installed: Progress): Fields {
  const [makeTypeId, productId, width, height, unitPrice, finishedContent] = chance.pick(jobs);
  const type = makeTypes.find((one) => one.id === makeTypeId);
  const picture = `/pictures/work-${makeTypeId}.png`;
  const amount = chance.whole(1, 12);
  // Partial quantities are rounded down: of 5 pieces with 'P', 2 are done, and of a single piece
  // none.
  return {
    makeTypeId,
    productId,
    finishedContent,
    specification: `${width}×${height}cm`,
    width,
    height,
    lengthType: 'cm',
    priceType: type?.pt,
    unit: type?.unit,
    amount,
    unitPrice,
    makeRequire: chance.happens(0.3) ? '颜色按小样，边缘打磨' : '',
    wcId: type?.wcId,
    imageBig: picture,
    imageSmall: picture,
    isCooper: chance.flag(0.1),
    isDesi: chance.flag(0.7),
    isSetup: installed === 'E' ? 'N' : type?.setu,
    isDeli: delivered === 'E' ? 'N' : 'Y',
    deliAmount: Math.floor(amount * shares[delivered]),
    setuAmount: Math.floor(amount * shares[installed]),
  };
}

function seedOrder(chance: Chance, index: number, salespeople: Staffer[], customers: Row[]) {
  // Index 0 is 365 days old and index 3199 is from today, so orders run from oldest to newest.
  const age = Math.floor(((COUNT - index) / COUNT) * 365);
  const salesperson = chance.pick(salespeople);
  const customer = chance.pick(customers);
  // The older an order, the further it has come; each step takes up to so many days.
  const takes = (days: number) => age > chance.next() ** 2 * days;
  // Each step requires the one before, so no order is delivered before it is completed or
  // collected before it is delivered. Squaring the draw favours short times: 0.5 with 60 days
  // gives 15, which an order of 16 days has passed.
  const isExamined = takes(12);
  const isCompleted = isExamined && takes(45);
  const isDelivered = isCompleted && takes(60);
  const isCollected = isDelivered && takes(200);
  const hasSetup = chance.happens(0.4);
  // A step not yet done can be partial only when the order is completed; before that it is 'N'.
  const progress = (isDone: boolean): Progress =>
    isDone ? 'Y' : isCompleted && chance.happens(0.3) ? 'P' : 'N';
  // Installers may take along what they put up.
  const delivered = hasSetup && chance.happens(0.5) ? 'E' : progress(isDelivered);
  // Without installation this is 'E'. With it, installing follows the delivery state even where
  // delivered itself is 'E'.
  const installed = hasSetup ? progress(isDelivered) : 'E';
  const createTime = `${day(-age)} ${chance.pick(['08:45', '10:20', '13:35', '16:10'])}`;
  // Set 1 is drawn in about three of five cases. Set 3 also marks the order as internal business
  // below.
  const tallySetId = chance.pick([1, 1, 1, 2, 3]);
  // Of every other order in the making, others have got their part already.
  const isOutsourced = isExamined && (isCompleted || index % 2 === 0);
  // Shared by both attachments. The contract overrides accType after the spread; the picture keeps
  // DESIGN.
  const accessory = {wcName: '', accType: 'DESIGN', createrName: '孙丽', uploadTime: createTime};
  // Later dates count from the order's age. Completion is four days after the order but never in
  // the future: at age 10 it falls 6 days ago, at age 2 today.
  return {
    createTime,
    createrId: salesperson.id,
    createrName: salesperson.stafferName,
    customerId: customer.id,
    linkman: customer.linkman,
    phone: customer.linkmanPhone,
    address: customer.address,
    lat: customer.lat,
    lng: customer.lng,
    deliverAreaId: customer.deliAreaId,
    areaId: customer.areaId,
    ladiType: hasSetup ? 'AZ' : customer.ladiType,
    ladingRequire: chance.happens(0.2) ? '需要回单签字' : '',
    setupRequire: hasSetup ? '高空作业，自带升降车' : '',
    description: chance.pick([
      '新店开业物料',
      '季度促销更新',
      '展会搭建',
      'Rebranding, phase 2',
      '日常补货',
      '',
    ]),
    remark: chance.happens(0.1)
      ? '客户要求先发小样确认颜色，确认后再批量生产；如有色差请及时与业务员联系'
      : '',
    contractCode: chance.happens(0.2) ? `HT-${index + 1}` : '',
    orderDate: createTime.slice(0, 10),
    deliverDate: `${day(chance.whole(1, 20) - age)} 17:00`,
    checkDate: day(30 - age),
    billType: chance.pick(['N', 'N', 'N', 'N', 'N', 'N', 'N', 'N', 'R', 'T']),
    designType: customer.designType,
    ntId: customer.ntId,
    payModeId: customer.payModeId,
    accountId: customer.bankId,
    taxCost: 0,
    favCost: chance.happens(0.15) ? chance.whole(1, 12) : 0,
    imprest: chance.happens(0.1) ? 500 : 0,
    departmentId: salesperson.departmentId,
    managerId: salesperson.id,
    introducerId: salesperson.id,
    sourceName: salesperson.stafferName,
    followerIdStr: `;${salesperson.id}:1;`,
    followerNameStr: `${salesperson.stafferName} 1`,
    designerIdStr: ';109:0.6;110:0.4;',
    designerNameStr: '孙丽 0.6;何嘉怡 0.4',
    wcId: chance.pick(workCenters).id,
    tallySetId,
    innerBusi: tallySetId === 3 ? 'Y' : 'N',
    examined: isExamined ? 'Y' : 'N',
    examinerName: isExamined ? '王芳' : '',
    examineTime: isExamined ? `${createTime.slice(0, 10)} 17:30` : '',
    completed: isCompleted ? 'Y' : 'N',
    completeTime: isCompleted ? `${day(Math.min(0, 4 - age))} 15:00` : '',
    collected: isCollected ? 'Y' : 'N',
    invoed: customer.ntId === 1 ? 'E' : progress(isCollected),
    closed: isCollected ? chance.flag(0.6) : 'N',
    adjusted: chance.flag(0.03),
    urge: chance.flag(0.06),
    stop: !isCompleted && isExamined ? chance.flag(0.15) : 'N',
    changes: seedChanges(index, age, salesperson.stafferName),
    items: Array.from({length: chance.whole(1, 4)}, () => {
      // All items of an order share its progress, though their amounts differ.
      const item = seedItem(chance, delivered, installed);
      // An outsourced item has its full amount with others or nothing. Orders not yet completed
      // qualify only at an even index.
      return {...item, coopAmount: isOutsourced && item.isCooper === 'Y' ? item.amount : 0};
    }),
    accessories: chance.happens(0.3)
      ? [
          {...accessory, fileName: '合同.pdf', filePath: '/files/contract.pdf', accType: 'CONTRACT'},
          {...accessory, fileName: '效果图.png', filePath: `/pictures/design-${index}.png`},
        ]
      : [],
  };
}

/** A year of sales orders in every state. */
export function seedOrders(company: Company, chance: Chance) {
  // Both lists are fetched once and shared by all orders. Suppliers and customers whose status is
  // not 'Y' are left out.
  const salespeople = company.staffOf(2, 3, 4);
  const customers = keHu.rows(company).filter(({estType, status}) => estType === 'CLIENT' && status === 'Y');
  return Array.from({length: COUNT}, (_, index) => seedOrder(chance, index, salespeople, customers));
}
