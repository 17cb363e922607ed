import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {
  DEFAULT_CHECKED_VALUES,
  DEFAULT_FAVED_VALUES,
  DEFAULT_GATHERED_VALUES,
  DEFAULT_PAIED_VALUES,
} from '@/documents/display/segmentedValueLists';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {PayModePicker} from '@/forms/pickers/values/orderPickers';

const text = textsBelow('business:waixie.filter');

export class WaiXieFilterForm extends Form {
  /** What is still owed is listed whatever its age. */
  constructor(private readonly isForDebts = false) {
    super();
  }

  getFields() {
    const DateField = this.isForDebts ? FormFieldTimeInterval : FormFieldTimeIntervalLimited;
    return [
      new DateField({title: text('date')}),
      days(text('examine_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: text('cooperator'), customerType: 'COOPERATOR'}),
      status(text('gather_status'), 'gathered', DEFAULT_GATHERED_VALUES()),
      status(text('check_status'), 'checked', DEFAULT_CHECKED_VALUES()),
      status(text('payment_status'), 'paied', DEFAULT_PAIED_VALUES()),
      status(text('discount_status'), 'faved', DEFAULT_FAVED_VALUES()),
      choice(text('area'), 'areaId', new AreaPicker()),
      choice(text('pay_mode'), 'payModeId', new PayModePicker()),
      person(text('manager'), 'managerId'),
      person(text('creator'), 'createrId'),
      typed(text('summary'), 'content'),
      new FormFieldTallySet(),
    ];
  }
}
