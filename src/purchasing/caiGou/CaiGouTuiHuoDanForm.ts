import {textsBelow} from '@/i18n/textsBelow';
import {CustomerListSelect} from '@/customers/select/CustomerListSelect';
import {billAccount, billDate, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, person, typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {FormFieldProductItems} from '@/warehouse/lines/FormFieldProductItems';
import type {PurchaseFormValues} from './caiGouTuiHuoDanValues';
import type {PurchaseBillType} from './PurchaseBill';

const text = textsBelow('business:caigou_tuihuo');

/** Creates and edits a purchase or a return. They differ in what their rows are called. */
export class CaiGouTuiHuoDanForm extends Form<PurchaseFormValues> {
  constructor(
    private readonly billType: PurchaseBillType,
    initialValues?: PurchaseFormValues,
  ) {
    super(initialValues);
  }

  override getFields() {
    const {billCode, tallySetId} = this.initialValues;
    const isPurchase = this.billType === 'BUY';
    return sections(
      [
        ...hidden('id', 'operType'),
        ...billNumber(isPurchase ? text('purchase_order_number') : text('return_order_number'), billCode),
        new FormFieldDocumentPicker({
          title: text('supplier'),
          fieldName: 'customer',
          documentList: new CustomerListSelect('PROVIDER'),
          documentLabelFieldName: 'customerName',
          required: true,
        }),
      ],
      [
        billDate(isPurchase ? text('purchase_date') : text('return_date'), 'purchaseDate', {
          mode: 'datetime',
        }),
        choice(
          isPurchase ? text('purchase_warehouse') : text('return_warehouse'),
          'storehouseId',
          new StorehouseAuthorizedPicker(),
          {required: true},
        ),
        typed(text('contract_number'), 'contractCode'),
      ],
      [
        new FormFieldProductItems({
          fieldName: 'itemsValue',
          title: isPurchase ? text('purchase_details') : text('return_details'),
          required: true,
          showUnitPrice: true,
          useHistoryUnitPrice: true,
        }),
      ],
      [new FormFieldImagePicker({title: text('voucher'), fieldName: 'images', multiple: false})],
      [
        person(text('manager'), 'managerId', {required: true}),
        typed(text('summary'), 'description'),
        typed(text('remark'), 'remark'),
      ],
      [
        billAccount(
          isPurchase ? text('payment_account') : text('collection_account'),
          'bankAccountId',
          tallySetId,
        ),
      ],
      [billTallySet(text('billing_account_set'))],
    );
  }
}
