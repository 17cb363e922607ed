import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_CUSTOMER_STATUS_VALUES} from '@/documents/display/segmentedValueLists';
import {days, person, status, typed} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {labelFilter} from '../labels/FormFieldCustomerLabel';
import {tallySetFilter} from '../tallySetFilter';

const text = textsBelow('business:customer_list.filter_form');

export class CustomerFilterForm extends Form {
  /** Without a title there is no row for the owner: the user looks at their own customers. */
  constructor(private readonly ownerTitle?: string) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('create_date')}),
      days(text('last_contact'), 'lastCommunicate'),
      days(text('last_transaction'), 'lastTransaction'),
      days(text('first_transaction'), 'firstBusiness'),
      typed(text('address'), 'address'),
      labelFilter(text('customer_label')),
      status(text('status'), 'status', DEFAULT_CUSTOMER_STATUS_VALUES()),
      ...(this.ownerTitle ? [person(this.ownerTitle, 'managerId')] : []),
      ...tallySetFilter('CLIENT'),
    ];
  }
}
