import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {headSection, historySection} from '@/documents/details/billSections';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {DocumentItemsDetailUtil} from '@/documents/details/items/DocumentItemsDetailUtil';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {getKaiPiaoDebtCost} from './getKaiPiaoDebtCost';
import type {InvoiceBill} from './InvoiceBill';

const {Accessories, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:invoice_detail');

/** An amount below 0 shows, too: the customer has paid more than they were billed for. */
const money = (title: string, amount: number | undefined, colorScheme: ColorScheme) =>
  TitleDesc(title, StringUtils.amountToString(amount), {descColorScheme: colorScheme});

export class KaiPiaoDetail extends DocumentDetail<InvoiceBill> {
  protected override readonly endPoint = ServerEndpoints.KaiPiaoDanDetail;

  protected override getSections(invoice: InvoiceBill) {
    const {cost, notesCost, examined} = invoice;
    const debt = examined === 'Y' ? getKaiPiaoDebtCost(cost, notesCost) : undefined;
    return [
      headSection(invoice, invoice.customerName),
      cardSection([
        TitleDesc(text('invoice_date'), invoice.invoDate),
        TitleDesc(text('invoice_type'), invoice.invoName),
        TitleDesc(text('invoice_code'), invoice.invoCode, {capability: 'copy'}),
        TitleDesc(text('invoice_number'), invoice.invoNo, {capability: 'copy'}),
        money(text('invoice_amount'), cost, 'primary'),
        money(text('received_amount'), notesCost || undefined, 'success'),
        money(text('debt_amount'), debt || undefined, 'danger'),
      ]),
      cardSection(DocumentItemsDetailUtil.kaiPiao(invoice.items), {
        title: text('items_section.title'),
        desc: `${text('items_section.total')}：${StringUtils.amountToString(cost) ?? ''}`,
      }),
      cardSection(Accessories(invoice.accessories), {title: text('voucher_section.title')}),
      cardSection([
        TitleDesc(text('company_info.name'), invoice.compName, {capability: 'copy'}),
        TitleDesc(text('company_info.tax_id'), invoice.compCode, {capability: 'copy'}),
        TitleDesc(text('company_info.address_phone'), invoice.compAddr),
        TitleDesc(text('company_info.bank_account'), invoice.bankCode),
        TitleDesc(text('company_info.bank_name'), invoice.bankName),
      ]),
      cardSection([
        TitleDesc(text('additional_info.department'), invoice.departmentName),
        TitleDesc(text('additional_info.manager'), invoice.managerName),
        TitleDesc(text('additional_info.summary'), invoice.description),
        TitleDesc(text('additional_info.remark'), invoice.remark),
      ]),
      historySection(invoice, {
        created: text('timestamps.create_time'),
        updated: text('timestamps.update_time'),
        examined: text('timestamps.review_time'),
        tallySet: text('timestamps.tally_set'),
      }),
    ];
  }
}
