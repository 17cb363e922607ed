import type {TallySet} from '@/core/state/LoginData';
import {textsBelow} from '@/i18n/textsBelow';
import {choice, typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {Form} from '@/forms/Form';
import {YeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import {amount} from '../money/amount';
import {FeeTypePicker} from './FeeTypePicker';
import type {ExpenseItem} from './feiYongDanValues';

const text = textsBelow('business:form.fee_item');

/** What some money was spent for, and for which order. */
export class FeiYongDanItemForm extends Form<ExpenseItem> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    line?: ExpenseItem,
    private readonly allTallySets?: TallySet[],
  ) {
    super(line);
  }

  override getFields() {
    return [
      choice(text('fee_type'), 'feeTypeId', new FeeTypePicker(), {required: true}),
      amount(text('fee_amount'), 'cost', {submitValueType: 'string', autoFocus: !this.initialValues.cost}),
      new FormFieldDocumentPicker({
        title: text('business_code'),
        fieldName: 'businessBill',
        documentLabelFieldName: 'billCode',
        documentList: new YeWuListWorkCenter(undefined, this.allTallySets),
      }),
      typed(text('remark'), 'remark'),
    ];
  }
}
