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
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {wordingOf, type PurchaseBillType} from './PurchaseBill';

const text = textsBelow('business:caigou_tuihuo');

export class CaiGouTuiHuoFilterForm extends Form {
  constructor(
    private readonly dateTitle: string,
    private readonly billType?: PurchaseBillType,
  ) {
    super();
  }

  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: this.dateTitle}),
      days(text('filter.examine_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: text('filter.provider'), customerType: 'PROVIDER'}),
      status(text(`payment_status.${wordingOf(this.billType)}`), 'paied', DEFAULT_PAIED_VALUES()),
      choice(text('filter.storehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      typed(text('filter.summary'), 'content'),
      person(text('filter.manager'), 'managerId'),
      person(text('filter.creator'), 'createrId'),
      new FormFieldTallySet(),
    ];
  }
}
