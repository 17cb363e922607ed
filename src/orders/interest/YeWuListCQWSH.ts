import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {textsBelow} from '@/i18n/textsBelow';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {orderFilters} from '../select/orderFilters';
import {YeWuListItem} from '../yeWu/YeWuListItem';
import {YeWuListItemSHY} from './deliveryCards';
import {deliveryOperations, orderOperations, YeWuInterestList} from './YeWuInterestList';

const text = textsBelow('business:form.yewu_list');

/** Overdue orders that are not delivered yet. The boss (老板) sees whole orders, everybody else what is to be delivered. */
export class YeWuListCQWSH extends YeWuInterestList {
  override eventType = 'OVERDUE_NOT_DELIVERY';
  override documentName = text('title');
  override card;
  override endPoint = ServerEndpoints.ChaoQiWeiSongHuoList;
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({
    title: text('order_date'),
    flags: ['last_30_days', 'today', 'yesterday', 'this_week', 'this_month', 'last_month'],
  });
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(t('business:form.completion_status'), 'completed', [
      {label: t('business:form.no_limit')},
      {label: t('business:form.completed'), value: 'Y'},
      {label: t('business:form.uncompleted'), value: 'N'},
    ]),
    QuickSortConfig.of(t('business:form.default_sort'), {
      BILL_CODE: text('sort.bill_code'),
      ORDER_DATE: text('sort.order_date'),
      DELIVER_DATE: text('sort.delivery_date'),
      EST_NAME: text('sort.customer'),
    }),
  ];
  override operations = () =>
    this.roleCode === 'LB' ? orderOperations() : deliveryOperations(text('check_progress'));

  constructor(private readonly roleCode?: string) {
    super(`CQWSH_${roleCode}`);
    this.card = roleCode === 'LB' ? YeWuListItem : YeWuListItemSHY;
    this.fixedParams = {roleType: roleCode};
  }
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({
        title: text('order_date'),
        required: true,
        freezeEndDate: true,
        dateFlags: ['today', 'yesterday', 'this_week', 'this_month', 'last_month'],
      }),
      orderFilters.completed(t('business:form.completion_status')),
      orderFilters.contractCode(text('contract_code')),
      orderFilters.manager(text('business_manager')),
      orderFilters.designer(text('designer')),
      orderFilters.follower(text('follower')),
      orderFilters.introducer(text('business_source')),
      orderFilters.description(text('summary')),
      orderFilters.ladiType(text('delivery_type')),
      orderFilters.deliverArea(text('delivery_area')),
      orderFilters.address(text('delivery_address')),
      orderFilters.area(text('area')),
      new FormFieldTallySet(),
    ];
  }
}
