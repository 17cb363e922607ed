import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {FormFieldProductItems} from '../lines/FormFieldProductItems';
import {FormFieldRequirer} from '../lines/FormFieldRequirer';
import {InTypePicker} from './InTypePicker';
import type {StockInFormValues} from './ruKuDanValues';

const text = textsBelow('business:ruku_form');

/** Creates and edits a stock-in. */
export class RuKuDanForm extends Form<StockInFormValues> {
  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType'),
        ...billNumber(text('bill_code'), this.initialValues.billCode),
        new FormFieldRequirer({fieldName: 'offererValue', title: text('supplier'), eventType: 'offerer'}),
      ],
      [
        billDate(text('in_date'), 'inDate'),
        choice(text('warehouse'), 'storehouseId', new StorehouseAuthorizedPicker(), {required: true}),
        choice(text('in_type'), 'inTypeId', new InTypePicker()),
      ],
      [
        new FormFieldProductItems({
          fieldName: 'itemsValue',
          title: text('detail'),
          required: true,
          showUnitPrice: true,
          useHistoryUnitPrice: true,
        }),
      ],
      [person(text('manager'), 'managerId', {required: true}), typed(text('remark'), 'remark')],
      [billTallySet(text('tally_set'))],
    );
  }
}
