import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_CUSTOMER_STATUS_VALUES} from '@/documents/display/segmentedValueLists';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import type {RequestParams} from '@/documents/lists/DocumentList';
import {person, status, typed} from '@/forms/fields/commonFields';
import {DEFAULT_DATE_FLAGS, FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {labelFilter} from '../labels/FormFieldCustomerLabel';
import {tallySetFilter} from '../tallySetFilter';
import {CustomerListItem} from './CustomerListItem';
import {customerSorts, PartyList} from './PartyList';

const text = textsBelow('business:document_list.customer_xszb');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('filter.first_transaction')}),
      typed(text('filter.address'), 'address'),
      labelFilter(text('filter.customer_label')),
      status(text('filter.status'), 'status', DEFAULT_CUSTOMER_STATUS_VALUES()),
      person(text('filter.customer_owner'), 'managerId'),
      ...tallySetFilter('CLIENT'),
    ];
  }
}

/** Who became a customer in the days that the sales indicators cover (新增客户). */
export class CustomerListXSZB_XZKH extends PartyList {
  override documentName = text('name');
  override card = CustomerListItem;
  override endPoint = ServerEndpoints.queryAddCustomerCount;
  override summaryTiles = [countTile('count', text('summary.total_customers'), '0')];
  override searchPlaceholder = text('search.placeholder');
  override days = new ListDays({
    title: text('filter.first_transaction'),
    flags: DEFAULT_DATE_FLAGS,
    preset: 'unlimited',
  });
  override quickFilters = () => [customerSorts()];
  override filterForm = () => new FilterForm();

  constructor() {
    super('XSZB_XZKH');
  }

  /** The sums are asked for as of any list of customers. */
  override getListSummaryRequestParams(): RequestParams {
    return {endPoint: this.summaryEndPoint, params: {eventType: 'ADD_CUSTOMER_COUNT'}};
  }
}
