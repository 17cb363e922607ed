import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {StockInBill} from './StockInBill';

export const RuKuListItem = createDocumentCard<StockInBill>((bill) => ({
  code: bill.billCode,
  rows: [
    {title: t('components:ru_ku_item.in_date'), desc: bill.inDate},
    {title: t('components:ru_ku_item.storehouse'), desc: bill.storehouseName},
    {title: t('components:ru_ku_item.in_type'), desc: bill.inTypeName},
  ],
  amounts: OperationService.showStorageCost && [
    {
      title: t('components:ru_ku_item.amount'),
      desc: StringUtils.amountToString(bill.materialCostSum ?? bill.cost),
    },
  ],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));
