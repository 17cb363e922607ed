import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {orderFilters} from '../select/orderFilters';
import {YeWuListItem} from '../yeWu/YeWuListItem';
import {orderOperations, YeWuInterestList} from './YeWuInterestList';

const text = textsBelow('business:ye_wu_list_wgwsh');

/** Completed orders that are not delivered yet. */
export class YeWuListWGWSH extends YeWuInterestList {
  override eventType = 'COMPLETED_NOT_DELIVERY';
  override documentName = text('title');
  override card = YeWuListItem;
  override endPoint = ServerEndpoints.WangGongWeiSongHuoList;
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new FilterForm();
  override operations = orderOperations;
  override days = new ListDays({title: text('fields.delivery_date')}).ofWhatWaits();
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      ORDER_DATE: text('sort.order_date'),
      DELIVER_DATE: text('sort.delivery_date'),
      COST: text('sort.amount'),
    }),
  ];
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('fields.delivery_date')}),
      orderFilters.contractCode(text('fields.contract_code')),
      orderFilters.payMode(text('fields.payment_mode')),
      orderFilters.manager(text('fields.business_manager')),
      orderFilters.designer(text('fields.designer')),
      orderFilters.follower(text('fields.follower')),
      orderFilters.introducer(text('fields.business_source')),
      orderFilters.description(text('fields.summary')),
      orderFilters.ladiType(text('fields.delivery_type')),
      orderFilters.deliverArea(text('fields.delivery_area')),
      orderFilters.address(text('fields.delivery_address')),
      orderFilters.area(text('fields.area')),
      new FormFieldTallySet(),
    ];
  }
}
