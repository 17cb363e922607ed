import {textsBelow} from '@/i18n/textsBelow';
import {
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {orderFilters} from '../select/orderFilters';

const text = textsBelow('business:document_list.ye_wu.filter');

/** Every side from which somebody in the company looks for an order. */
export class YeWuFilterForm extends Form {
  /** One's own orders can't be looked for by who looks after them. */
  constructor(private readonly isForOwnOrders = false) {
    super();
  }

  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('order_date')}),
      orderFilters.deliverDate(text('delivery_date')),
      orderFilters.completeDate(text('completion_date')),
      orderFilters.examineDate(text('audit_date')),
      new FormFieldExamined(),
      orderFilters.customer(text('customer')),
      ...(this.isForOwnOrders ? [] : [orderFilters.department(text('department'))]),
      orderFilters.completed(text('status.completion')),
      orderFilters.delivered(text('status.delivery')),
      orderFilters.setuped(text('status.installation')),
      orderFilters.collected(text('status.payment')),
      orderFilters.invoed(text('status.invoice')),
      orderFilters.adjusted(text('status.adjustment')),
      orderFilters.closed(text('status.lock')),
      orderFilters.faved(text('status.discount')),
      orderFilters.contractCode(text('contract_number')),
      orderFilters.contracted(text('status.contract')),
      orderFilters.billType(text('status.bill_type')),
      orderFilters.payMode(text('payment_method')),
      ...(this.isForOwnOrders ? [] : [orderFilters.manager(text('salesperson'))]),
      orderFilters.designer(text('designer')),
      orderFilters.follower(text('merchandiser')),
      orderFilters.introducer(text('business_source')),
      orderFilters.creater(text('creator')),
      orderFilters.description(text('summary')),
      orderFilters.ladiType(text('delivery_type')),
      orderFilters.deliverArea(text('delivery_area')),
      orderFilters.address(text('delivery_address')),
      orderFilters.area(text('area')),
      new FormFieldTallySet(),
    ];
  }
}
