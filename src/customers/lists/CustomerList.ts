import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {countTile, type SummaryTiles} from '@/documents/display/summaryItems';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {Form} from '@/forms/Form';
import type {Customer} from '../Customer';
import {customerOperations, followUpOperations} from '../operations/customerOperations';
import {GetCustomerOperation} from '../operations/customerRequestOperations';
import {CustomerAccesoryOperation, CustomerLabelOperation} from '../operations/customerScreenOperations';
import {CustomerFilterForm} from './CustomerFilterForm';
import {CustomerListItem, CustomerListItemGHKH} from './CustomerListItem';
import {createdDays, customerSorts, PartyList} from './PartyList';

const text = textsBelow('business:customer_list');

/** All customers that somebody owns (客户). */
export class CustomerList extends PartyList {
  override documentName = t('business:document_titles.customer');
  override card = CustomerListItem;
  override fixedParams: Params = {eventType: 'OFFICIAL', privilegeType: 'ALL_CLIE'};
  override summaryTiles?: SummaryTiles = [
    countTile('count', text('summary.total_customers'), '0'),
    countTile('newCount', text('summary.new_today'), '0'),
  ];
  override searchPlaceholder = t('business:form.search_placeholder.customer_default');
  override filterForm = (): Form => new CustomerFilterForm(text('filter_form.customer_owner'));
  override operations = (): DocumentOperation<Customer>[] => [
    ...customerOperations('CLIENT'),
    ...followUpOperations('CLIENT'),
  ];
  override createModuleCode = 'XZKH';
  override defaultParams = {status: 'Y'};
  override days = createdDays('last_year');
  override quickFilters = () => [customerSorts()];
}

/** The user's own customers (我的客户). Who is given to somebody else leaves them. */
export class CustomerListWDKH extends CustomerList {
  override fixedParams = {eventType: 'OFFICIAL', privilegeType: 'MY_CLIE'};
  override searchPlaceholder = t('business:customer.search.placeholder');
  override filterForm = () => new CustomerFilterForm();
  override operations = () => [...customerOperations('CLIENT', 'delete'), ...followUpOperations('CLIENT')];
  override days = createdDays();
}

/** The public pool (公海客户): customers without an owner, for anybody to take over. */
export class CustomerListGHKH extends CustomerList {
  override card = CustomerListItemGHKH;
  override fixedParams = {eventType: 'BLUE'};
  override summaryTiles = undefined;
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new CustomerFilterForm(text('filter_form.previous_owner'));
  override operations = () => [
    new CustomerAccesoryOperation(),
    new CustomerLabelOperation(),
    new GetCustomerOperation(),
  ];
  override days = createdDays();
}
