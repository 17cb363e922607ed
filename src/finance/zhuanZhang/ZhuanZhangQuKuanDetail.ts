import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {SummarizedDetail} from '../money/SummarizedDetail';
import type {CashTransferBill} from './CashTransferBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const {bankNameWithAccountName} = DocumentContentUtils;
const text = textsBelow('business:document_detail');

export class ZhuanZhangQuKuanDetail extends SummarizedDetail<CashTransferBill> {
  protected override readonly endPoint = ServerEndpoints.ZhuanZhangQuKuangDanDetail;

  protected override getSections(transfer: CashTransferBill) {
    const {fromBankName, fromAccountName, toBankName, toAccountName} = transfer;
    return [
      headSection(transfer),
      cardSection([
        TitleDesc(text('transfer_withdrawal.transfer_date'), transfer.transferDate),
        TitleDesc(
          text('transfer_withdrawal.from_account'),
          bankNameWithAccountName(fromBankName, fromAccountName),
        ),
        TitleDesc(text('transfer_withdrawal.to_account'), bankNameWithAccountName(toBankName, toAccountName)),
        TitleDesc(text('amount'), transfer.cost, {format: 'amount'}),
      ]),
      cardSection(Accessories(transfer.accessories), {title: text('attachments')}),
      cardSection([
        TitleDesc(text('department'), transfer.departmentName),
        TitleDesc(text('manager'), transfer.managerName),
        TitleDesc(text('description'), transfer.description),
        TitleDesc(text('voucher'), transfer.attachFile, {format: 'attachFile'}),
      ]),
      historySection(transfer, {
        created: text('create_time'),
        updated: text('update_time'),
        examined: text('examine_time'),
        tallySet: text('tally_set'),
      }),
    ];
  }
}
