import type {DateFlag} from '@/core/dates/dateFlags';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DEFAULT_DATE_FLAGS} from '@/forms/fields/FormFieldTimeInterval';
import type {Customer} from '../Customer';
import {CustomerDetail} from '../CustomerDetail';

const text = textsBelow('business:customer_list');

/** What the lists of customers, of suppliers and of outsourcing suppliers have in common. */
export abstract class PartyList extends DocumentList<Customer> {
  override documentDetail = new CustomerDetail();
  override endPoint: string = ServerEndpoints.KeHuList;
  override summaryEndPoint = ServerEndpoints.queryKeHuListSummary;
}

/** When they were added: at any time, unless the user chooses. Some lists offer `more` than the usual days. */
export const createdDays = (...more: DateFlag[]) =>
  new ListDays({
    title: text('filter_form.create_date'),
    flags: [...DEFAULT_DATE_FLAGS, ...more],
    preset: 'unlimited',
    isLimited: false,
  });

export const customerSorts = () =>
  QuickSortConfig.of(text('sort_options.default'), {
    EST_NAME: text('sort_options.customer_name'),
    LAST_COMMUNICATE_TIME: text('sort_options.last_contact'),
    LAST_TRANSACTION_TIME: text('sort_options.last_transaction'),
  });
