import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {BaseInfoItem} from '@/documents/details/GenericDetail';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {SearchType} from '@/documents/lists/searchLists';
import type {FoundRecord, HomeSearchResult} from './useSearchData';

type FoundKind = {
  /** Where the answer has the records. */
  field: keyof HomeSearchResult;
  /** What a card says; lines and badges without a value don't show. */
  getCard: (record: FoundRecord) => Omit<BaseInfoItem, 'type'>;
};

const bill = ({billCode, customerName}: FoundRecord) => ({code: billCode, title: customerName});
const examined = (record: FoundRecord) => DocumentContentUtils.createExaminedBadge(record.examined);
/** An amount of 0 says nothing. */
const money = (amount?: number) =>
  amount && OperationService.showBusinessBillCost ? StringUtils.amountToString(amount) : undefined;

/** How each kind of record that can be searched for is found and shown. */
export const foundKinds: Record<SearchType, FoundKind> = {
  customer: {
    field: 'customers',
    getCard: ({customerCode, customerName, labelNameStr}) => ({
      code: customerCode,
      title: customerName,
      titleDescs: [
        {title: t('components:home_screen.search.tags'), desc: labelNameStr, descColorScheme: 'primary'},
      ],
    }),
  },
  business_bill: {
    field: 'businessBills',
    getCard: (record) => ({
      ...bill(record),
      badges: [
        examined(record),
        {
          value: record.hasReceive === 'Y' ? t('components:home_screen.search.received') : undefined,
          colorScheme: 'success',
        },
      ],
      titleDescs: [
        {title: t('components:home_screen.search.amount'), desc: money(record.cost)},
        {title: t('components:home_screen.search.prepayment'), desc: money(record.imprest)},
      ],
    }),
  },
  pending_business_bill: {
    field: 'makeBusinessBills',
    getCard: (record) => ({
      ...bill(record),
      texts: [{value: record.wcName, fontWeight: 'bold'}],
      titleDescs: [
        {title: t('components:home_search.order_date'), desc: record.orderDate},
        {
          title: t('components:home_search.progress'),
          desc: record.progress ? `${record.progress}%` : undefined,
        },
      ],
    }),
  },
  production_task: {
    field: 'tasks',
    getCard: (record) => ({
      ...bill(record),
      badges: [
        {value: record.stop === 'Y' ? t('components:home_search.paused') : undefined, colorScheme: 'muted'},
        {value: record.urge === 'Y' ? t('components:home_search.urgent') : undefined, colorScheme: 'danger'},
      ],
      texts: [
        {
          value: DocumentContentUtils.processWithWorkCenter(record.processName, record.wcName),
          fontWeight: 'bold',
        },
      ],
      titleDescs: [{title: t('components:home_search.staff_name'), desc: record.stafferName}],
    }),
  },
  delivery_bill: {
    field: 'deliveryBills',
    getCard: (record) => ({
      ...bill(record),
      badges: [examined(record)],
      titleDescs: [{title: t('components:home_search.delivery_date'), desc: record.deliverDate}],
    }),
  },
  installation_bill: {
    field: 'setupBills',
    getCard: (record) => ({
      ...bill(record),
      badges: [examined(record)],
      titleDescs: [{title: t('components:home_search.dispatch_date'), desc: record.billDate}],
    }),
  },
};
