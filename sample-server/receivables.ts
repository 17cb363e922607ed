/*
 * Lists the customers who owe something beside their credit limit, and sums up that same list.
 * Both answers rest on `receivables`, so they follow the same filters.
 */
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, type Answers, type Call} from './answers';
import {keHu} from './documents/keHu';
import {sum} from './documents/sums';
import {yeWu} from './documents/yeWu';

/** What customers owe: the sum of their examined orders. */

function receivables(call: Call) {
  const orders = yeWu.rows(call.company).filter(({examined, debtCost}) => examined === 'Y' && debtCost);
  return keHu.select(call, 'CLIENT').flatMap((customer) => {
    const debtCost = sum(
      orders.filter(({customerId}) => customerId === customer.id),
      'debtCost',
    );
    // A debt equal to the limit is not over it: 500 of 500 counts as N, 501 as Y.
    const isOver = debtCost > Number(customer.creditCost);
    const {credited} = call.sent;
    if (!debtCost || (credited && credited !== (isOver ? 'Y' : 'N'))) return [];
    return {
      id: customer.id,
      estCode: customer.customerCode,
      estName: customer.customerName,
      debtCost,
      creditCost: customer.creditCost,
      busTime: customer.lastTransactionTime,
      managerName: customer.managerName,
    };
  });
}

const stat = `POST ${ServerEndpoints.queryKeHuListSummary}`;
/**
 * Taken from the customers' own answers, because the entry below has the same key and must pass on
 * the calls that are not about receivables.
 */
const {[stat]: sumUp} = keHu.answers;

export const receivableAnswers: Answers = {
  [`POST ${ServerEndpoints.KeHuYingShouKuanList}`]: (call) => page(receivables(call), call.sent),
  // The sums of all lists of customers have one address.
  [stat]: (call) => {
    if (call.sent.eventType !== 'CUSTOMER_RECEIVABLE') return sumUp?.(call);
    const rows = receivables(call);
    return {count: rows.length, debtCostSum: sum(rows, 'debtCost')};
  },
};
