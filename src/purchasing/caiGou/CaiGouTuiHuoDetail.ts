import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {PurchaseBill} from './PurchaseBill';

const {Amount, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:caigou_tuihuo_detail');

export class CaiGouTuiHuoDetail extends DocumentDetail<PurchaseBill> {
  protected override readonly endPoint = ServerEndpoints.CaiGouTuiHuoDanDetail;

  protected override getSections(bill: PurchaseBill) {
    const {billType, examined, stocked, imprest} = bill;
    const isPurchase = billType === 'BUY';
    return [
      headSection(bill, bill.provider, [
        DocumentContentUtils.createCaiGouTuiHuoStockedBadge(billType, examined, stocked),
      ]),
      cardSection([
        TitleDesc(isPurchase ? text('purchase_date') : text('return_date'), bill.purchaseDate),
        TitleDesc(text('warehouse'), bill.stoName),
        TitleDesc(text('contract_number'), bill.contractCode),
      ]),
      cardSection([
        Amount([
          {title: text('amount'), amount: bill.cost},
          {title: text('advance_payment'), amount: imprest},
          {title: text('adjustment'), amount: bill.adjustCost},
          {
            title: text('debt'),
            amount: examined === 'Y' ? bill.debtCost : undefined,
            valueColorScheme: 'danger',
          },
          {title: text('paid'), amount: bill.paiedCost, valueColorScheme: 'success'},
        ]),
      ]),
      cardSection(DocumentItemsDetailUtil.caiGouTuiHuo(bill.items), {
        title: isPurchase ? text('purchase_details') : text('return_details'),
        desc: `${text('total_amount')}：${StringUtils.amountToString(bill.costSum) ?? ''}`,
      }),
      cardSection([
        TitleDesc(text('voucher'), bill.attachFile, {format: 'attachFile'}),
        TitleDesc(text('manager'), bill.managerName),
        TitleDesc(text('summary'), bill.description),
        TitleDesc(text('remark'), bill.remark),
      ]),
      cardSection([
        TitleDesc(
          isPurchase ? text('payment_account') : text('collection_account'),
          imprest ? bill.accountName : undefined,
        ),
        TitleDesc(text('advance_payment'), imprest, {format: 'amount'}),
      ]),
      historySection(bill, {
        created: text('billing_time'),
        examined: text('review_time'),
        updated: text('update_time'),
        tallySet: text('account_set'),
      }),
    ];
  }
}
