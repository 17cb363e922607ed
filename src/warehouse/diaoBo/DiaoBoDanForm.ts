import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {StorehouseForm} from '../lines/StorehouseForm';
import type {StockTransferFormValues} from './diaoBoDanValues';

const text = textsBelow('business:diao_bo_dan');

/** Creates and edits a stock transfer. */
export class DiaoBoDanForm extends StorehouseForm<StockTransferFormValues> {
  protected override readonly storehouseFieldName = '_fromSto';

  override getFields() {
    return sections(
      [...hidden('id', 'operType'), ...billNumber(text('bill_code'), this.initialValues.billCode)],
      [
        billDate(text('allo_date'), 'alloDate'),
        this.storehouse(text('from_storehouse'), 'fromStoId'),
        choice(text('to_storehouse'), 'toStoId', new StorehouseAuthorizedPicker(), {required: true}),
      ],
      [this.materials(text('allo_details'))],
      [
        person(text('manager'), 'managerId', {required: true}),
        typed(text('summary'), 'description'),
        typed(text('remark'), 'remark'),
      ],
      [billTallySet(text('billing_tally_set'))],
    );
  }
}
