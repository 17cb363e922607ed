import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {search, stafferOf, type Answers, type Call} from './answers';
import {processes} from './company/catalogue';
import {anZhuang} from './documents/anZhuang';
import {keHu} from './documents/keHu';
import type {Row} from './documents/KindData';
import {songHuo} from './documents/songHuo';
import {yeWu} from './documents/yeWu';

/** The search of the home screen. Tasks are made of the orders that they belong to. */

const billFields = ['billCode', 'customerName', 'linkman', 'address'];

function searchAll(call: Call) {
  const {company, sent} = call;
  const seesAll = sent.roleType !== 'XSY';
  const isMine = ({managerId}: Row) => seesAll || managerId === stafferOf(call)?.id;
  const first = (rows: Row[], fits: (row: Row) => boolean) =>
    rows.filter(fits).slice(-Number(sent.recordNumber)).reverse();
  const orders = search(yeWu.rows(company), billFields, sent.searchKey);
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
    deliveryBills: first(search(songHuo.rows(company), billFields, sent.searchKey), Boolean),
    setupBills: first(search(anZhuang.rows(company), billFields, sent.searchKey), Boolean),
  };
}

export const homeSearchAnswers: Answers = {[`POST ${ServerEndpoints.Search}`]: searchAll};
