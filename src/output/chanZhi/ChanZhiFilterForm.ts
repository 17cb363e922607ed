import {t} from '@/i18n/translate';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  moneyRange,
  person,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';

export class ChanZhiFilterForm extends Form {
  /** The list of all records begins with those of any day, that of the user's own with the recent ones. */
  constructor(private readonly isOfAll = true) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({
        title: t('business:chanzhi_list_date'),
        required: this.isOfAll ? false : undefined,
      }),
      days(t('business:chanzhi_list_examined_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: t('business:chanzhi_list_customer'), customerType: 'CLIENT'}),
      ...(this.isOfAll ? [person(t('business:chanzhi_list_creator'), 'createrId')] : []),
      choice(t('business:chanzhi_list_department'), 'departmentId', new MyDepartmentPicker()),
      moneyRange(t('business:chanzhi_list_amount')),
      typed(t('business:chanzhi_list_business_code'), 'businessBillCode'),
      typed(t('business:chanzhi_list_description'), 'description'),
      new FormFieldTallySet(),
    ];
  }
}
