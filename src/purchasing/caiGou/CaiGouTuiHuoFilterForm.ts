import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {DEFAULT_PAIED_VALUES} from '@/documents/display/segmentedValueLists';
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
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {wordingOf, type PurchaseBillType} from './PurchaseBill';

const text = textsBelow('business:caigou_tuihuo');

export class CaiGouTuiHuoFilterForm extends Form {
  constructor(
    private readonly dateTitle: string,
    private readonly billType?: PurchaseBillType,
    /** What is still owed is listed whatever its age, and nothing of it is paid. */
    private readonly isForDebts = false,
  ) {
    super();
  }

  getFields() {
    const DateField = this.isForDebts ? FormFieldTimeInterval : FormFieldTimeIntervalLimited;
    const paid = status(text(`payment_status.${wordingOf(this.billType)}`), 'paied', DEFAULT_PAIED_VALUES());
    return [
      new DateField({title: this.dateTitle}),
      days(text('filter.examine_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: text('filter.provider'), customerType: 'PROVIDER'}),
      ...(this.isForDebts ? [] : [paid]),
      choice(text('filter.storehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      typed(text('filter.summary'), 'content'),
      person(text('filter.manager'), 'managerId'),
      person(text('filter.creator'), 'createrId'),
      new FormFieldTallySet(),
    ];
  }
}
