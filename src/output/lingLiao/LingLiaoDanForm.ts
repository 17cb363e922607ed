import {t} from '@/i18n/translate';
import {textsBelow} from '@/i18n/textsBelow';
import {billDate, billNumber, billTallySet} from '@/forms/fields/billFields';
import {person, typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {YeWuListXZLLD} from '@/orders/select/YeWuListXZLLD';
import {StorehouseForm} from '@/warehouse/lines/StorehouseForm';
import type {LingLiaoDanFormValuesModel} from './lingLiaoDanValues';

const text = textsBelow('business:material_requisition');

/** Creates and edits a material requisition. */
export class LingLiaoDanForm extends StorehouseForm<LingLiaoDanFormValuesModel> {
  constructor(
    initialValues?: Partial<LingLiaoDanFormValuesModel>,
    private readonly canInputBillCode = false,
  ) {
    super(initialValues);
  }

  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType'),
        ...billNumber(text('bill_code'), this.initialValues.billCode, this.canInputBillCode),
      ],
      [billDate(text('request_date'), 'getStuffDate'), this.storehouse(text('warehouse'), 'storehouseId')],
      [this.materials(text('details'))],
      [
        new FormFieldDocumentPicker({
          fieldName: 'businessBill',
          title: t('business:form.business_bill_code'),
          documentList: new YeWuListXZLLD(),
          documentLabelFieldName: 'billCode',
        }),
        person(text('manager'), 'managerId', {required: true}),
        typed(t('business:form.remarks'), 'remark'),
      ],
      [billTallySet(t('business:form.billing_tally_set'))],
    );
  }
}
