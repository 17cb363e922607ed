import type {DateFlag} from '@/core/dates/dateFlags';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {orderFilters} from '@/orders/select/orderFilters';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';

const text = textsBelow('business:document_list.ye_wu');
const stateText = textsBelow('business:document_list.ye_wu.delivery_status');

const FLAGS: readonly DateFlag[] = ['unlimited', 'next_3_days', 'next_7_days'];

/** The sales orders of which something is left to deliver. */
export class YeWuListXZSHD extends DocumentList<BusinessOrder> {
  override documentName = text('title');
  override documentListName = text('subtitle');
  override card = YeWuListItemXZSHD;
  override endPoint = ServerEndpoints.yeWuDanListXZSWD;
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({
    title: text('filter.delivery_date'),
    flags: [...FLAGS, 'today', 'tomorrow', 'last_30_days'],
    isLimited: false,
  }).ofWhatWaits();
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(stateText('title'), 'deliverType', [
      {label: stateText('all')},
      {label: stateText('completed_undelivered'), value: 'UN_DELI_COMP'},
      {label: stateText('undelivered'), value: 'UN_DELIVER'},
      {label: stateText('overdue_undelivered'), value: 'UN_DELI_TIMEOUT'},
      {label: stateText('uncompleted_overdue'), value: 'UN_DELI_TIMEOUT_UN_COMP'},
      {label: stateText('completed_overdue'), value: 'UN_DELI_TIMEOUT_COMP'},
      {label: stateText('partially_delivered'), value: 'PART_DELI'},
    ]),
  ];
  override filterForm = () => new FilterForm();

  constructor() {
    super('YeWuListXZSHD');
  }
}

const {amountOf, getLadiTypeName} = DocumentContentUtils;
const cardText = textsBelow('components:document_list.xzshd');

const YeWuListItemXZSHD = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  ...(OperationService.showBusinessBillCost && {
    subTitle: cardText('amount', amountOf(order.cost)),
    debt: order.debtCost ? cardText('debt_amount', amountOf(order.debtCost)) : undefined,
  }),
  infos: [
    {title: cardText('delivery_date'), desc: order.deliverDate},
    {
      title: cardText('delivery_requirements'),
      desc: StringUtils.join(' ', getLadiTypeName(order.ladiType), order.ladingRequire),
    },
    {title: cardText('summary'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:document_list.ye_wu.filter');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: filterText('delivery_date'), dateFlags: FLAGS}),
      orderFilters.contractCode(filterText('contract_code')),
      orderFilters.ladiType(filterText('delivery_type')),
      orderFilters.deliverArea(filterText('delivery_area')),
      orderFilters.address(filterText('delivery_address')),
      orderFilters.area(filterText('area')),
      orderFilters.payMode(filterText('payment_mode')),
      orderFilters.manager(filterText('sales_person')),
      orderFilters.designer(filterText('designer')),
      orderFilters.follower(filterText('follower')),
      orderFilters.introducer(filterText('business_source')),
      orderFilters.description(filterText('description')),
      new FormFieldTallySet(),
    ];
  }
}
