import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ReceiptBill} from './ReceiptBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const {amountOf, bankNameWithAccountName} = DocumentContentUtils;
const text = textsBelow('business:shoukuan_detail');

export class ShouKuanDetail extends DocumentDetail<ReceiptBill> {
  protected override readonly endPoint = ServerEndpoints.ShouKuanDanDetail;

  protected override getSections(receipt: ReceiptBill) {
    return [
      headSection(receipt, receipt.estName),
      cardSection([
        TitleDesc(text('receipt_date'), receipt.receiveDate),
        TitleDesc(text('receipt_account'), bankNameWithAccountName(receipt.bankName, receipt.accountName)),
        TitleDesc(text('amount'), receipt.cost, {format: 'amount'}),
      ]),
      cardSection(DocumentItemsDetailUtil.shouKuan(receipt.items), {
        title: text('receipt_details'),
        desc: text('total_receipt', amountOf(receipt.cost)),
      }),
      cardSection(Accessories(receipt.accessories), {title: text('attachments')}),
      cardSection([
        TitleDesc(text('department'), receipt.departmentName),
        TitleDesc(text('manager'), receipt.managerName),
        TitleDesc(text('summary'), receipt.description),
        TitleDesc(text('remark'), receipt.remark),
      ]),
      historySection(receipt, {
        created: text('creation_time'),
        updated: text('update_time'),
        examined: text('audit_time'),
        tallySet: text('accounting_set'),
      }),
    ];
  }
}
