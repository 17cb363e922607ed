import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {orderFilters} from '@/orders/select/orderFilters';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';

const text = textsBelow('business:document_list.xzazd');

/** The sales orders of which something is still to be installed. */
export class YeWuListXZAZD extends DocumentList<BusinessOrder> {
  override documentName = text('document_name');
  override documentListName = text('document_list_name');
  override card = YeWuListItemXZAZD;
  override endPoint = ServerEndpoints.yeWuDanListDAZ;
  override searchPlaceholder = text('search_placeholder');
  override days = new ListDays({title: text('filter_form.order_date'), isLimited: false}).ofWhatWaits();
  override quickFilters = () => [
    QuickSortConfig.of(text('sort_options.default'), {
      BILL_CODE: text('sort_options.bill_code'),
      ORDER_DATE: text('sort_options.order_date'),
      DELIVER_DATE: text('sort_options.deliver_date'),
      COST: text('sort_options.amount'),
    }),
  ];
  override filterForm = () => new FilterForm();

  constructor(code = 'YWGL_XZAZD') {
    super(code);
  }
}

const cardText = textsBelow('components:document_list.xzazd_item');

const YeWuListItemXZAZD = createPlainCard<BusinessOrder>((order) => ({
  billCode: order.billCode,
  title: order.customerName,
  infos: [
    {title: cardText('order_date'), desc: order.orderDate},
    {title: cardText('setup_require'), desc: order.setupRequire},
    {title: cardText('summary'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:document_list.xzazd.filter_form');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: filterText('order_date')}),
      orderFilters.deliverDate(filterText('deliver_date')),
      orderFilters.completeDate(filterText('complete_date')),
      orderFilters.examineDate(filterText('examine_date')),
      orderFilters.contractCode(filterText('contract_code')),
      orderFilters.contracted(filterText('contracted')),
      orderFilters.billType(filterText('bill_type')),
      orderFilters.payMode(filterText('pay_mode')),
      orderFilters.manager(filterText('manager')),
      orderFilters.designer(filterText('designer')),
      orderFilters.follower(filterText('follower')),
      orderFilters.introducer(filterText('introducer')),
      orderFilters.creater(filterText('creator')),
      orderFilters.description(filterText('description')),
      orderFilters.ladiType(filterText('ladi_type')),
      orderFilters.address(filterText('address')),
      orderFilters.area(filterText('area')),
      new FormFieldTallySet(),
    ];
  }
}
