import type {TallySet} from '@/core/state/LoginData';
import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {YeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {FormFieldProductItemsProps} from '../lines/FormFieldProductItems';
import {FormFieldRequirer} from '../lines/FormFieldRequirer';
import {StorehouseForm} from '../lines/StorehouseForm';
import type {StockOutFormValues} from './chuKuDanValues';
import {OutTypePicker} from './OutTypePicker';

const text = textsBelow('business:chu_ku_dan_form');

/** Creates and edits a stock-out. */
export class ChuKuDanForm extends StorehouseForm<StockOutFormValues> {
  protected readonly lineOptions?: Partial<FormFieldProductItemsProps>;

  constructor(
    initialValues?: Partial<StockOutFormValues>,
    /** Those whose orders can be referred to, where it isn't the user's own. */
    private readonly allTallySets?: TallySet[],
  ) {
    super(initialValues);
  }

  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType', 'gsId', 'gsCode', 'requirerId'),
        ...billNumber(text('bill_code'), this.initialValues.billCode),
        new FormFieldRequirer({fieldName: 'requirerValue', title: text('requirer'), eventType: 'requirer'}),
      ],
      [
        billDate(text('out_date'), 'outDate'),
        this.storehouse(text('warehouse'), 'storehouseId'),
        choice(text('out_type'), 'outTypeId', new OutTypePicker()),
      ],
      [this.materials(text('out_details'), this.lineOptions)],
      [
        new FormFieldDocumentPicker({
          fieldName: 'businessBill',
          title: text('business_bill'),
          documentList: new YeWuListWorkCenter(undefined, this.allTallySets),
          documentLabelFieldName: 'billCode',
        }),
        person(text('manager'), 'managerId', {required: true}),
        billDepartment(text('department'), {required: true}),
        typed(text('remark'), 'remark'),
      ],
      [billTallySet(text('tally_set'))],
    );
  }
}

/** The same for a requisition: what it asks for can be changed, but nothing added or left out. */
export class ChuKuFormCJLLCK extends ChuKuDanForm {
  protected override readonly lineOptions = {hideAddButton: true, hideDeleteMaterialButton: true};
}
