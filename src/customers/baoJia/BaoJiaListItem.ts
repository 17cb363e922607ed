import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {Quotation} from './Quotation';

export const BaoJiaListItem = createDocumentCard<Quotation>((quotation) => ({
  code: quotation.billCode,
  heading: quotation.estName,
  rows: [{title: t('components:document_list.quote_date'), desc: quotation.orderDate}],
  amounts: [
    {
      title: t('components:document_list.quote_amount'),
      desc: StringUtils.amountToString(quotation.cost),
    },
  ],
  badges: [DocumentContentUtils.createBaoJiaStatusBadge(quotation.stat)],
}));
