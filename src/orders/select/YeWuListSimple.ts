import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {BusinessOrder} from '../yeWu/BusinessOrder';
import {getBusinessBillWithYeWuList} from './getBusinessBillWithYeWuList';
import {orderFilters} from './orderFilters';

const text = textsBelow('business:yewu_list_simple');

/** Sales orders, where another document refers to one. */
export class YeWuListSimple extends DocumentList<BusinessOrder> {
  override documentName = text('document_name');
  override card = YeWuListSimpleItem;
  override endPoint: string = ServerEndpoints.yeWuDanList;
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({title: text('filter_form.order_date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort_options.default'), {
      BILL_CODE: text('sort_options.bill_code'),
      ORDER_DATE: text('sort_options.order_date'),
      DELIVER_DATE: text('sort_options.delivery_date'),
      COST: text('sort_options.amount'),
    }),
  ];
  override filterForm = (): Form => new FilterForm();

  constructor(code = 'YWD_SIMPLE', initialParams?: Params) {
    super(code, initialParams);
  }
}

/** An order that a document refers to, as this list would give it. */
export const getBusinessBillWithYeWuListSimple = (id?: number | null, billCode?: string | null) =>
  getBusinessBillWithYeWuList(new YeWuListSimple(), id, billCode);

const {amountOf} = DocumentContentUtils;
const cardText = textsBelow('components:yewu_item_simple');

const YeWuListSimpleItem = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  ...(OperationService.showBusinessBillCost && {
    subTitle: cardText('amount', amountOf(order.cost)),
    debt: order.debtCost ? cardText('debt', amountOf(order.debtCost)) : undefined,
  }),
  infos: [
    {title: cardText('order_date'), desc: order.orderDate},
    {title: cardText('summary'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:yewu_list_simple.filter_form');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: filterText('order_date')}),
      orderFilters.deliverDate(filterText('delivery_date')),
      orderFilters.completeDate(filterText('completion_date')),
      orderFilters.examineDate(filterText('examine_date')),
      new FormFieldExamined(),
      orderFilters.customer(filterText('customer')),
      orderFilters.completed(filterText('completion_status')),
      orderFilters.delivered(filterText('delivery_status')),
      orderFilters.setuped(filterText('installation_status')),
      orderFilters.collected(filterText('collection_status')),
      orderFilters.invoed(filterText('invoice_status')),
      orderFilters.adjusted(filterText('adjustment_status')),
      orderFilters.closed(filterText('lock_status')),
      orderFilters.faved(filterText('discount_status')),
      orderFilters.contractCode(filterText('contract_number')),
      orderFilters.contracted(filterText('contract_status')),
      orderFilters.billType(filterText('bill_type')),
      orderFilters.payMode(filterText('payment_mode')),
      orderFilters.manager(filterText('business_manager')),
      orderFilters.designer(filterText('designer')),
      orderFilters.follower(filterText('follower')),
      orderFilters.introducer(filterText('business_source')),
      orderFilters.creater(filterText('creator')),
      orderFilters.description(filterText('summary')),
      orderFilters.ladiType(filterText('delivery_type')),
      orderFilters.deliverArea(filterText('delivery_area')),
      orderFilters.address(filterText('delivery_address')),
      orderFilters.area(filterText('area')),
      new FormFieldTallySet(),
    ];
  }
}
