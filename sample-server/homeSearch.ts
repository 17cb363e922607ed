import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {search, stafferOf, textOf, type Answers, type Call} from './answers';
import {processes} from './company/catalogue';
import {keHu} from './documents/keHu';
import type {Row} from './documents/KindData';
import {yeWu} from './documents/yeWu';

/** The search of the home screen. Tasks, deliveries and installations are made of the orders that they belong to. */

const codeOf = ({billCode}: Row, prefix: string) => textOf(billCode).replace('YW', prefix);

function searchAll(call: Call) {
  const {company, sent} = call;
  const seesAll = sent.roleType !== 'XSY';
  const isMine = ({managerId}: Row) => seesAll || managerId === stafferOf(call)?.id;
  const first = (rows: Row[], fits: (row: Row) => boolean) =>
    rows.filter(fits).slice(-Number(sent.recordNumber)).reverse();
  const orders = search(
    yeWu.rows(company),
    ['billCode', 'customerName', 'linkman', 'address'],
    sent.searchKey,
  );
  const toMake = first(orders, ({examined, completed}) => examined === 'Y' && completed === 'N');
  return {
    customers: first(
      search(keHu.rows(company), ['customerName', 'customerCode'], sent.searchKey),
      (customer) => customer.estType === 'CLIENT' && isMine(customer),
    ),
    businessBills: first(orders, isMine).map((order) => ({...order, hasReceive: order.collected})),
    makeBusinessBills: toMake.map((order) => ({...order, progress: (order.id * 10) % 100})),
    tasks: toMake.map((order) => ({
      ...order,
      processName: processes.find(({wcId}) => wcId === order.wcId)?.processName,
      stafferName: stafferOf(call)?.stafferName,
    })),
    deliveryBills: first(orders, ({delivered}) => delivered !== 'E').map((order) => ({
      ...order,
      billCode: codeOf(order, 'SH'),
    })),
    setupBills: first(orders, ({setuped}) => setuped !== 'E').map((order) => ({
      ...order,
      billCode: codeOf(order, 'AZ'),
      billDate: order.orderDate,
    })),
  };
}

export const homeSearchAnswers: Answers = {[`POST ${ServerEndpoints.Search}`]: searchAll};
