import type {PickerValue} from '@/core/util/PickerValue';
import {textsBelow} from '@/i18n/textsBelow';
import {choice, person, typed, typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {ChanZhiDanItemValues} from './chanZhiDanValues';
import {OutputStandardPicker, pricedBy, type OutputStandard} from './OutputStandardPicker';
import {OutputTypePicker} from './outputTypes';

const text = textsBelow('business:chan_zhi_dan_item_form');

type Values = {_ovStandard?: PickerValue<OutputStandard>[]; unit?: string; unitPrice?: string};

/** What one person has done, how much of it, and at what price. */
export class ChanZhiDanItemForm extends Form<ChanZhiDanItemValues, Values> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {amount, unitPrice} = this.initialValues;
    return [
      person(text('staffer'), 'stafferId', {required: true}),
      choice(text('output_type'), 'ovType', new OutputTypePicker(), {required: true}),
      choice(text('output_standard'), 'ovStandardId', new OutputStandardPicker(text('output_standard')), {
        fieldName: '_ovStandard',
        labelFieldName: 'ovStandard',
      }),
      typed(text('description'), 'description'),
      typed(text('unit'), 'unit'),
      typedQuantity(text('amount'), 'amount', {required: true, autoFocus: !amount}),
      typedUnitPrice(text('unit_price'), 'unitPrice', {
        required: true,
        autoFocus: Boolean(amount) && !unitPrice,
      }),
    ];
  }

  override updateOtherFieldValue(values: Values, fieldName: string): Values {
    const standard = fieldName === '_ovStandard' ? values._ovStandard?.[0]?.extra : undefined;
    return standard ? {...values, ...pricedBy(standard)} : values;
  }
}
