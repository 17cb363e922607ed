import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {
  DEFAULT_ADJUSTED_VALUES,
  DEFAULT_BILLTYPE_VALUES,
  DEFAULT_CLOSED_VALUES,
  DEFAULT_COLLECTED_VALUES,
  DEFAULT_COMPLETED_VALUES,
  DEFAULT_CONTRACTED_VALUES,
  DEFAULT_DELIVERED_VALUES,
  DEFAULT_FAVED_VALUES,
  DEFAULT_INVOED_VALUES,
  DEFAULT_SETUPED_VALUES,
} from '@/documents/display/segmentedValueLists';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
} from '@/forms/fields/commonFields';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {DepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {DeliverAreaPicker, LadiTypePicker, PayModePicker} from '@/forms/pickers/values/orderPickers';

const text = textsBelow('business:document_list.ye_wu.filter');

/** Every side from which somebody in the company looks for an order. */
export class YeWuFilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('order_date')}),
      days(text('delivery_date'), 'deliver'),
      days(text('completion_date'), 'complete'),
      days(text('audit_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: text('customer'), customerType: 'CLIENT'}),
      choice(text('department'), 'departmentId', new DepartmentPicker()),
      status(text('status.completion'), 'completed', DEFAULT_COMPLETED_VALUES()),
      status(text('status.delivery'), 'delivered', DEFAULT_DELIVERED_VALUES()),
      status(text('status.installation'), 'setuped', DEFAULT_SETUPED_VALUES()),
      status(text('status.payment'), 'collected', DEFAULT_COLLECTED_VALUES()),
      status(text('status.invoice'), 'invoed', DEFAULT_INVOED_VALUES()),
      status(text('status.adjustment'), 'adjusted', DEFAULT_ADJUSTED_VALUES()),
      status(text('status.lock'), 'closed', DEFAULT_CLOSED_VALUES()),
      status(text('status.discount'), 'faved', DEFAULT_FAVED_VALUES()),
      new FormFieldTextInput({title: text('contract_number'), fieldName: 'contractCode'}),
      status(text('status.contract'), 'contracted', DEFAULT_CONTRACTED_VALUES()),
      status(text('status.bill_type'), 'billType', DEFAULT_BILLTYPE_VALUES()),
      choice(text('payment_method'), 'payModeId', new PayModePicker()),
      person(text('salesperson'), 'managerId'),
      person(text('designer'), 'designerId'),
      person(text('merchandiser'), 'followerId'),
      person(text('business_source'), 'introducerId'),
      person(text('creator'), 'createrId', {labelFieldName: 'creater'}),
      new FormFieldTextInput({title: text('summary'), fieldName: 'description'}),
      choice(text('delivery_type'), 'ladiType', new LadiTypePicker()),
      choice(text('delivery_area'), 'deliverAreaId', new DeliverAreaPicker()),
      new FormFieldTextInput({title: text('delivery_address'), fieldName: 'address'}),
      choice(text('area'), 'areaId', new AreaPicker()),
      new FormFieldTallySet(),
    ];
  }
}
