import {amountAndDebt} from '@/documents/cards/amountAndDebt';
import type {PlainCardContent} from '@/documents/cards/TLDocumentListItemCard';
import type {PurchaseBill} from '../caiGou/PurchaseBill';

/** A purchase or a return where it is chosen. What is owed on it is settled once it is examined. */
export function purchaseCardContent(
  {billCode, provider, cost, debtCost, examined, purchaseDate, description}: PurchaseBill,
  titles: Record<'amount' | 'debt' | 'date' | 'summary', string>,
): PlainCardContent {
  const owed = {cost, debtCost: examined === 'Y' ? debtCost : undefined};
  return {
    billCode,
    title: provider,
    ...amountAndDebt(owed, titles.amount, titles.debt),
    infos: [
      {title: titles.date, desc: purchaseDate},
      {title: titles.summary, desc: description},
    ],
  };
}
