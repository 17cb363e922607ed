import {OperationService} from '@/core/state/OperationService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {t} from '@/i18n/translate';
import {typedMoney} from '@/forms/fields/commonFields';
import {FormFieldNumber} from '@/forms/fields/FormFieldNumber';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTitleDesc, hidden} from '@/forms/fields/layoutFields';
import {readNumberOrZero} from '@/forms/fields/readNumber';
import {Form} from '@/forms/Form';
import type {InnerBusinessValue} from './InnerBusinessValue';
import {InternalProductionQueryTallySetPicker} from './InternalProductionQueryTallySetPicker';

/** Chooses who makes an item within the company. What it gets is typed as an amount or as a percentage. */
export class InnerBusiForm extends Form<InnerBusinessValue, InnerBusinessValue> {
  override submitButtonPosition = 'endOfContent' as const;

  /** `cost` is the item's amount. */
  constructor(
    value: InnerBusinessValue,
    private readonly cost: number,
  ) {
    super(value);
  }

  override getFields() {
    const editable = OperationService.hasOperation('BUSI_INNE_COST');
    const money = {editable, showValueWhenNotEditable: false};
    const noPermission = t('business:inner_busi.no_permission');
    return [
      ...hidden('innerBusi', 'tallySetId'),
      ...(OperationService.showBusinessBillCost
        ? [new FormFieldItemAmount(t('business:inner_busi.amount'), this.cost)]
        : []),
      new FormFieldPicker({
        title: t('business:inner_busi.inner_tally_set'),
        picker: new InternalProductionQueryTallySetPicker(this.initialValues.tallySetId),
        labelFieldName: 'innerTsName',
        valueFieldName: 'innerTsId',
        required: true,
      }),
      typedMoney(t('business:inner_busi.inner_transaction_amount'), 'innerCost', {
        ...money,
        placeholder: editable ? '' : noPermission,
      }),
      new FormFieldNumber({
        ...money,
        fieldName: 'innerRate',
        fractionDigits: 4,
        title: t('business:inner_busi.inner_accounting_percentage'),
        placeholder: editable ? t('business:inner_busi.enter_percentage') : noPermission,
      }),
    ];
  }

  /** Of amount and percentage, each follows the other. */
  override updateOtherFieldValue(values: InnerBusinessValue, fieldName: string) {
    const {cost} = this;
    if (fieldName === 'innerRate') {
      const innerCost = (cost * readNumberOrZero(values.innerRate)) / 100;
      return {...values, innerCost: NumberUtils.toString(innerCost, 2)};
    }
    if (fieldName === 'innerCost') {
      const innerRate = cost ? (readNumberOrZero(values.innerCost) / cost) * 100 : 0;
      return {...values, innerRate: NumberUtils.toString(innerRate, 2)};
    }
    return values;
  }
}

/** Shown, but not given back: it belongs to the item. */
class FormFieldItemAmount extends FormFieldTitleDesc {
  constructor(
    title: string,
    private readonly cost: number,
  ) {
    super({title});
  }

  override transformSubmitValueToFormValue() {
    return {[this.fieldName]: this.cost};
  }

  override transformFormValueToSubmitValue() {
    return undefined;
  }
}
