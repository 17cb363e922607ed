import {dayjs} from '@/core/dates/dayjs';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import type {InstallationFormValues} from './anZhuangDanValues';
import {FormFieldAnZhuangItems} from './FormFieldAnZhuangItems';
import {installers, timeOfWork} from './installationFields';
import {SetupToolPicker} from './SetupToolPicker';

const text = textsBelow('business:installation');

type Plan = {planStar?: string; planDate?: string};

/** Creates and edits an installation order. */
export class AnZhuangDanForm extends Form<InstallationFormValues, Plan> {
  constructor(
    initialValues?: InstallationFormValues,
    private readonly canInputBillCode = false,
  ) {
    super(initialValues);
  }

  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType', 'businessBillId'),
        ...billNumber(text('bill_number'), this.initialValues.billCode, this.canInputBillCode),
        fact(text('order_unit'), 'customerName'),
        typed(text('contact_person'), 'linkman'),
        typed(text('contact_phone'), 'phone', {keyboardType: 'numeric'}),
        typed(text('installation_address'), 'address'),
        fact(text('business_number'), 'businessBillCode'),
      ],
      [
        billDate(text('dispatch_date'), 'billDate', {mode: 'datetime'}),
        timeOfWork(text('planned_start'), 'planStar'),
        timeOfWork(text('planned_completion'), 'planDate'),
      ],
      [
        new FormFieldAnZhuangItems({
          fieldName: 'items',
          title: text('installation_details'),
          required: true,
        }),
      ],
      [
        person(text('installation_manager'), 'managerId'),
        installers(text('installation_staff')),
        billDepartment(t('business:common.department'), {picker: new MyDepartmentPicker()}),
        typed(text('installation_requirements'), 'setupRequire'),
        choice(text('installation_equipment'), 'setupToolValues', new SetupToolPicker(), {
          labelFieldName: 'setupToolNames',
          allowMultiSelect: true,
        }),
        typed(t('business:common.remarks'), 'remark'),
      ],
      [new FormFieldImagePicker({fieldName: 'examImages', title: text('sample_images'), multiple: false})],
      [billTallySet(text('billing_set'), {editable: false})],
    );
  }

  /** The work can't end before it begins: the other time follows the one that the user changes. */
  override updateOtherFieldValue(values: Plan, fieldName: string): Plan {
    const {planStar, planDate} = values;
    if (!planStar || !planDate || !dayjs(planDate).isBefore(planStar)) return values;
    if (fieldName === 'planStar') return {...values, planDate: planStar};
    if (fieldName === 'planDate') return {...values, planStar: planDate};
    return values;
  }
}
