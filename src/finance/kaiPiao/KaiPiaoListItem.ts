import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {getKaiPiaoDebtCost} from './getKaiPiaoDebtCost';
import type {InvoiceBill} from './InvoiceBill';

const text = textsBelow('components:kai_piao_item');

export const KaiPiaoListItem = createDocumentCard<InvoiceBill>((invoice) => ({
  code: invoice.billCode,
  heading: invoice.customerName,
  rows: [
    {title: text('invoice_date'), desc: invoice.invoDate},
    {title: text('invoice_type'), desc: invoice.invoName},
    {title: text('summary'), desc: invoice.description},
  ],
  amounts: [
    {title: text('amount'), desc: StringUtils.amountToString(invoice.cost)},
    ...(invoice.examined === 'Y' ? [debtOf(invoice)] : []),
  ],
  badges: [DocumentContentUtils.createExaminedBadge(invoice.examined)],
}));

const debtOf = ({cost, notesCost}: InvoiceBill) => ({
  title: text('debt'),
  desc: StringUtils.amountToString(getKaiPiaoDebtCost(cost, notesCost)),
  descColor: colorSchemeToColor('danger', 500),
});
