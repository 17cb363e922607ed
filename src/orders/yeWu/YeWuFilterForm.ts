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
} from '@/core/display/segmentedValueLists';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {FormFieldExamined} from '@/forms/fields/FormFieldExamined';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldSegmentedValues, type SegmentedOption} from '@/forms/fields/FormFieldSegmentedValues';
import {FormFieldTallySet} from '@/forms/fields/FormFieldTallySet';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/FormFieldTimeIntervalLimited';
import {Form} from '@/forms/Form';
import type {Picker} from '@/forms/pickers/Picker';
import {AreaPicker} from '@/forms/pickers/values/AreaPicker';
import {DeliverAreaPicker} from '@/forms/pickers/values/DeliverAreaPicker';
import {DepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {LadiTypePicker} from '@/forms/pickers/values/LadiTypePicker';
import {PayModePicker} from '@/forms/pickers/values/PayModePicker';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';

const text = textsBelow('business:document_list.ye_wu.filter');

const days = (title: string, name: string) =>
  new FormFieldTimeInterval({
    title,
    startDateFieldName: `${name}StartDate`,
    endDateFieldName: `${name}EndDate`,
  });

const status = (title: string, valueFieldName: string, values: SegmentedOption[]) =>
  new FormFieldSegmentedValues({title, valueFieldName, labelFieldName: `${valueFieldName}Name`, values});

const choice = (title: string, picker: Picker, valueFieldName: string, labelFieldName: string) =>
  new FormFieldPicker({title, picker, valueFieldName, labelFieldName});

const person = (title: string, role: string, labelFieldName = `${role}Name`) =>
  new FormFieldStaffer({title, valueFieldName: `${role}Id`, labelFieldName});

/** Every side from which somebody in the company looks for an order. */
export class YeWuFilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('order_date')}),
      days(text('delivery_date'), 'deliver'),
      days(text('completion_date'), 'complete'),
      days(text('audit_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({
        title: text('customer'),
        valueFieldName: 'estId',
        labelFieldName: 'estName',
        customerType: 'CLIENT',
      }),
      choice(text('department'), new DepartmentPicker(), 'departmentId', 'departmentName'),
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
      choice(text('payment_method'), new PayModePicker(), 'payModeId', 'payModeName'),
      person(text('salesperson'), 'manager'),
      person(text('designer'), 'designer'),
      person(text('merchandiser'), 'follower'),
      person(text('business_source'), 'introducer'),
      person(text('creator'), 'creater', 'creater'),
      new FormFieldTextInput({title: text('summary'), fieldName: 'description'}),
      choice(text('delivery_type'), new LadiTypePicker(), 'ladiType', 'ladiTypeName'),
      choice(text('delivery_area'), new DeliverAreaPicker(), 'deliverAreaId', 'deliverAreaName'),
      new FormFieldTextInput({title: text('delivery_address'), fieldName: 'address'}),
      choice(text('area'), new AreaPicker(), 'areaId', 'areaName'),
      new FormFieldTallySet(),
    ];
  }
}
