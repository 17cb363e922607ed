import {stafferOf, textOf, type Call} from '../answers';
import {
  bankAccounts,
  customerLabels,
  customerLevels,
  customerTypes,
  deliveryAreas,
} from '../company/catalogue';
import type {Chance} from '../company/Chance';
import type {Company} from '../company/Company';
import {day} from '../company/time';
import {DocumentKind} from './DocumentKind';
import {among, contains, from, overlaps, same, until} from './filters';
import type {Fields, Row} from './KindData';

/** Customers, suppliers and outsourcing suppliers (客户): the server keeps all three in one table. */

const names = {
  CLIENT: `星河湾酒店、老街坊火锅、云上咖啡、金茂地产、城南万家超市、东方红会展、Blue Lantern Hotels、禾木家居、小满烘焙、
    Harbour Coffee Co.、明德国际学校、博雅口腔、江南春酒楼、Northgate Exhibitions Ltd.、悦动健身、三味书屋、宏图数码、润田物业、
    Saffron & Lime、海棠花园酒店、优鲜生活、长风汽车、橙子广告、Atelier Moreau、安康大药房、蓝湾游泳馆、光影摄影、泰和茶业`,
  PROVIDER: `恒源亚克力、宝亮光电、华东板材市场、新丽喷绘耗材、顺达五金、联合型材、佳彩墨水、LumaTec Lighting`,
  COOPERATOR: `快手雕刻、大力焊接厂、精工烤漆、飞鸽物流、Silver Arc Metalwork`,
};
const branches = ['', '（虹桥店）', '（徐家汇店）', '（苏州园区店）'];
const people = ['张先生', '李小姐', '王经理', '赵女士', 'Sophie Martin', '陈总', '周店长', 'James Wright'];
const toContact = (contactName: string, more: Fields) => ({
  contactName,
  sex: /小姐|女士|Sophie/.test(contactName) ? 'FEMALE' : 'MAN',
  ...more,
});
const streets = ['张杨路', '漕溪北路', '沪闵路', '南京西路', '曹安公路', '星湖街'];

const labelFields = (labels: typeof customerLabels) => ({
  labelIdStr: labels.map(({id}) => id).join(','),
  labelNameStr: labels.map(({labelName}) => labelName).join(','),
});

function seedOne(company: Company, chance: Chance, estType: string, customerName: string, age: number) {
  const isClient = estType === 'CLIENT';
  const linkman = chance.pick(people);
  const linkmanPhone = `138${chance.whole(10_000_000, 99_999_999)}`;
  const deliAreaId = chance.pick(deliveryAreas).id;
  const address = `上海市${streets[deliAreaId - 1]}${chance.whole(1, 1800)}号`;
  return {
    estType,
    customerName,
    createTime: `${day(-age)} 10:00`,
    estTypeId: isClient ? chance.pick(customerTypes).id : 0,
    estLevelId: isClient ? chance.pick(customerLevels).id : 0,
    status: chance.happens(0.05) ? 'N' : 'Y',
    tallySetId: chance.whole(1, 3),
    linkman,
    linkmanPhone,
    contacts: [
      toContact(linkman, {mobile: linkmanPhone, isMain: 'Y', address, deliAreaId}),
      toContact(chance.pick(people), {mobile: '', isMain: 'N', possie: '财务'}),
    ],
    phone: `021-${chance.whole(50_000_000, 69_999_999)}`,
    email: '',
    webSite: '',
    areaId: chance.whole(1, 3),
    address,
    lat: 31.2 + chance.next() / 10,
    lng: 121.4 + chance.next() / 10,
    deliAreaId,
    ...labelFields(customerLabels.filter(() => chance.happens(0.25))),
    lastCommunicateTime: `${day(-Math.min(age, chance.whole(0, 90)))} 15:20`,
    lastTransactionTime: `${day(-Math.min(age, chance.whole(0, 120)))} 11:05`,
    firsBusiTime: `${day(-age)} 10:30`,
    creditCost: isClient ? chance.whole(0, 10) * 10_000 : 0,
    imprestCost: chance.happens(0.1) ? chance.whole(1, 50) * 100 : 0,
    ntId: chance.whole(1, 3),
    invoName: customerName,
    // Some haven't told yet what their invoices need.
    ...(age % 3 && {
      invoCode: `91310115MA1K${String(age).padStart(3, '0')}X5Q`,
      invoAddr: `${address} 021-58${String(age).padStart(6, '0')}`,
      invoBankName: '招商银行上海分行',
      invoBankCode: `1219 0812 ${1000 + age}`,
    }),
    designType: chance.happens(0.7) ? 'SELF' : 'CLIENT',
    payModeId: chance.whole(1, 3),
    bankId: chance.pick(bankAccounts).id,
    ladiType: chance.pick(['SH', 'ZT', 'AZ', 'SH']),
    remark: chance.happens(0.2) ? '送货前请提前一小时电话联系' : '',
    ...(isClient && chance.happens(0.1)
      ? {managerId: 0, managerName: '陈浩'} // In the public pool: the name is that of the last owner.
      : {managerId: chance.pick(company.staffOf(2, 3, 4)).id}),
    createrName: '王芳',
  };
}

/** Salespeople are reminded of their own customers, everybody else of all. */
const isFollowed = ({estType, managerId}: Row, call: Call) =>
  estType === 'CLIENT' && (call.sent.roleType !== 'XSY' || managerId === stafferOf(call)?.id);

export const keHu: DocumentKind = new DocumentKind({
  path: '/v1/api/establishment',
  number: ['customerCode', 'KH'],
  seed: (company, chance) =>
    Object.entries(names)
      .flatMap(([estType, list]) =>
        list.split('、').flatMap((name) => {
          const isClient = estType === 'CLIENT';
          return (isClient ? branches : ['']).map((branch) => ({estType, name: name.trim() + branch}));
        }),
      )
      // All within half a year: the lists of reminders look back no further.
      .map(({estType, name}, index, all) =>
        seedOne(company, chance, estType, name, Math.round(((all.length - index) / all.length) * 175)),
      ),
  search: ['customerName', 'customerCode', 'linkman', 'linkmanPhone'],
  filters: {
    ...same('estType status managerId estTypeId estLevelId areaId'),
    tallySetIds: [among, 'tallySetId'],
    address: [contains, 'address'],
    labelItemIds: [overlaps, 'labelIdStr'],
    startDate: [from, 'createTime'],
    endDate: [until, 'createTime'],
    lastCommunicateStartDate: [from, 'lastCommunicateTime'],
    lastCommunicateEndDate: [until, 'lastCommunicateTime'],
    lastTransactionStartDate: [from, 'lastTransactionTime'],
    lastTransactionEndDate: [until, 'lastTransactionTime'],
    firstBusinessStartDate: [from, 'firsBusiTime'],
    firstBusinessEndDate: [until, 'firsBusiTime'],
  },
  sorts: {
    EST_NAME: 'customerName',
    CREATE_TIME_D: 'createTime',
    LAST_COMMUNICATE_TIME: 'lastCommunicateTime',
    LAST_TRANSACTION_TIME: 'lastTransactionTime',
  },
  summary: (rows) => ({
    count: rows.length,
    newCount: rows.filter(({createTime}) => textOf(createTime) >= day()).length,
  }),
  references: {
    estTypeId: [customerTypes, {estTypeName: 'typeName'}],
    estLevelId: [customerLevels, {estLevelName: 'levelName'}],
  },
  events: {
    OFFICIAL: ({estType, managerId}) => estType === 'CLIENT' && managerId !== 0,
    CLIENT: ({estType}) => estType === 'CLIENT',
    BLUE: ({estType, managerId}) => estType === 'CLIENT' && managerId === 0,
    MY_CLIE: ({managerId}, call) => managerId === stafferOf(call)?.id,
    FOLLOW_UP_REMINDER: (row, call) => isFollowed(row, call) && textOf(row.lastCommunicateTime) < day(-80),
    LOST_WARNING: (row, call) => isFollowed(row, call) && textOf(row.lastTransactionTime) < day(-110),
    CREDIT_REMINDER: (row, call) => isFollowed(row, call) && row.creditCost === 10_000,
  },
  lists: {
    'select/list': '',
    'lost/warning/list': 'LOST_WARNING',
    'follow/reminder/list': 'FOLLOW_UP_REMINDER',
    'credit/reminder/list': 'CREDIT_REMINDER',
  },
  defaults: {status: 'Y'},
  // A save calls the settlement account by another name.
  complete: ({bankId, bankAccountId = bankId}) => ({bankId: bankAccountId}),
  questions: {
    'contact/list/:id': ({contacts}) => contacts,
    'address/list/:id': ({address, lat, lng, deliAreaId, deliAreaName}) =>
      address ? [{address, lat, lng, deliAreaId, deliAreaName, isDefault: 'Y'}] : [],
  },
  changes: {
    'PUT update/:id/:flag': (_, {sent}) => ({status: sent.flag}),
    'POST transfer': (_, {sent: {managerId, managerName}}) => ({managerId, managerName}),
    'POST batch/setting/label': (_, {sent}) => {
      const chosen = textOf(sent.labelItemIds).split(',');
      return labelFields(customerLabels.filter(({id}) => chosen.includes(String(id))));
    },
  },
  answers: {
    'PUT /v1/api/establishment/remove/:id': (call) => keHu.remove(call),
    'POST /v1/api/home/detail/add/customer/count': (call) => keHu.list(call, 'ADD_CUSTOMER_COUNT'),
  },
});
