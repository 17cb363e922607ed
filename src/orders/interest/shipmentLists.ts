import type {DateFlag} from '@/core/dates/dateFlags';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {orderFilters} from '../select/orderFilters';
import {YeWuListItemJTCH} from './deliveryCards';
import {deliveryOperations, YeWuInterestList} from './YeWuInterestList';

const text = textsBelow('business:ye_wu_list_mtch');

/** The orders that are to be delivered on one day. Nothing in the list leads to another day. */
abstract class ShipmentList extends YeWuInterestList {
  override documentName = text('document_name');
  override card = YeWuListItemJTCH;
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm(this.orderDate);
  override operations = () => deliveryOperations(text('operations.production_progress'));
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(text('delivery_status.all'), 'deliverType', [
      {label: this.anyStatus},
      {label: text('delivery_status.undelivered'), value: 'UN_DELIVER'},
      {label: text('delivery_status.completed_undelivered'), value: 'UN_DELI_COMP'},
      {label: text('delivery_status.uncompleted_undelivered'), value: 'UN_DELI_UN_COMP'},
      {label: text('delivery_status.partially_delivered'), value: 'PART_DELI'},
      {label: text('delivery_status.delivered'), value: 'DELI'},
    ]),
    QuickSortConfig.of(text('sort_options.default'), {
      BILL_CODE: text('sort_options.bill_number'),
      ORDER_DATE: text('sort_options.order_date'),
      DELIVER_DATE: text('sort_options.delivery_date'),
      EST_NAME: text('sort_options.customer'),
    }),
  ];

  protected abstract readonly anyStatus: string;
  protected abstract readonly orderDate: string;
}

const deliveredOn = (day: DateFlag) => ({
  examined: 'Y',
  ...RequestParamsUtils.getDocumentListTimeIntervalParams(day, 'deliverStartDate', 'deliverEndDate'),
});

export class YeWuListJTCH extends ShipmentList {
  override eventType = 'TODAY_SEND_DELIVERY';
  override fixedParams = {eventType: this.eventType};
  override defaultParams = deliveredOn('today');
  override anyStatus = t('business:form.no_limit');
  override orderDate = t('business:form.order_date');
}

export class YeWuListMTCH extends ShipmentList {
  override eventType = 'TOMORROW_SEND_DELIVERY';
  override fixedParams = {eventType: this.eventType};
  override defaultParams = deliveredOn('tomorrow');
  override anyStatus = text('delivery_status.all');
  override orderDate = text('filter_form.order_date');
}

class FilterForm extends Form {
  constructor(private readonly orderDate: string) {
    super();
  }

  override getFields() {
    return [
      // The list itself is of one day of delivery, whenever that was ordered.
      new FormFieldTimeIntervalLimited({title: this.orderDate, required: false}),
      orderFilters.contractCode(text('filter_form.contract_number')),
      orderFilters.manager(text('filter_form.sales_person')),
      orderFilters.designer(text('filter_form.designer')),
      orderFilters.follower(text('filter_form.merchandiser')),
      orderFilters.introducer(text('filter_form.business_source')),
      orderFilters.description(text('filter_form.summary')),
      orderFilters.ladiType(text('filter_form.delivery_type')),
      orderFilters.deliverArea(text('filter_form.delivery_area')),
      orderFilters.address(text('filter_form.delivery_address')),
      orderFilters.area(text('filter_form.area')),
      new FormFieldTallySet(),
    ];
  }
}
