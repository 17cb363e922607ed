import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {search, stafferOf, type Answers, type Call} from './answers';
import {anZhuang} from './documents/anZhuang';
import {keHu} from './documents/keHu';
import type {DocumentKind} from './documents/DocumentKind';
import type {Row} from './documents/KindData';
import {renWu} from './documents/renWu';
import {songHuo} from './documents/songHuo';
import {tellMakeOrder, yaoZhiZuo} from './documents/yaoZhiZuo';
import {yeWu} from './documents/yeWu';

/** The search of the home screen. */

const billFields = ['billCode', 'customerName', 'linkman', 'address'];

function searchAll(call: Call) {
  const {company, sent} = call;
  const seesAll = sent.roleType !== 'XSY';
  const isMine = ({managerId}: Row) => seesAll || managerId === stafferOf(call)?.id;
  const first = (rows: Row[], fits: (row: Row) => boolean) =>
    rows.filter(fits).slice(-Number(sent.recordNumber)).reverse();
  const orders = search(yeWu.rows(company), billFields, sent.searchKey);
  const found = (kind: DocumentKind, event: string) =>
    kind.select({...call, sent: {searchKey: sent.searchKey}}, event).slice(0, Number(sent.recordNumber));
  return {
    customers: first(
      search(keHu.rows(company), ['customerName', 'customerCode'], sent.searchKey),
      (customer) => customer.estType === 'CLIENT' && isMine(customer),
    ),
    businessBills: first(orders, isMine).map((order) => ({...order, hasReceive: order.collected})),
    makeBusinessBills: found(yaoZhiZuo, 'TO_MAKE').map(tellMakeOrder),
    tasks: found(renWu, sent.roleType === 'SCFZR' ? 'OPEN' : 'MINE').map((task) => ({
      ...task,
      stafferName: task.makerName,
    })),
    deliveryBills: first(search(songHuo.rows(company), billFields, sent.searchKey), Boolean),
    setupBills: first(search(anZhuang.rows(company), billFields, sent.searchKey), Boolean),
  };
}

export const homeSearchAnswers: Answers = {[`POST ${ServerEndpoints.Search}`]: searchAll};
