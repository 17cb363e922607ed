import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {FormFieldPanDianItems} from './FormFieldPanDianItems';
import type {StockCountFormValues} from './panDianDanValues';

const text = textsBelow('business:form');

/** Creates and edits a stock count. */
export class PanDianDanForm extends Form<StockCountFormValues> {
  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType'),
        ...billNumber(text('inventory_check.bill_code'), this.initialValues.billCode),
        billDate(text('inventory_check.check_date'), 'checkDate'),
        choice(text('inventory_check.warehouse'), 'stoId', new StorehouseAuthorizedPicker(), {
          required: true,
        }),
      ],
      [
        new FormFieldPanDianItems({
          fieldName: 'items',
          title: text('inventory_check.details'),
          required: true,
        }),
      ],
      [
        person(text('inventory_check.manager'), 'managerId', {required: true}),
        typed(text('remarks'), 'remark'),
      ],
      [billTallySet(text('billing_tally_set'))],
    );
  }
}
