import {textsBelow} from '@/i18n/textsBelow';
import {CustomerListSelect, getCustomerWithCustomerListSelect} from '@/customers/select/CustomerListSelect';
import {GetDocumentQrCodeHandler} from '@/documents/scan/GetDocumentQrCodeHandler';
import {billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {createOutputDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {YeWuItemsList} from '@/orders/select/YeWuItemsList';
import {YeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {ChanZhiDanFormValues} from './chanZhiDanValues';
import {FormFieldChanZhiItems} from './FormFieldChanZhiItems';
import type {ChanZhiDanFormParams} from './getChanZhiDanFormParams';

const text = textsBelow('business:chan_zhi_dan_form');

/** Rows of the lists that the links are chosen from name the customer, each in its own way. */
type Values = {
  businessBill?: {customerId?: number; customerName?: string};
  businessBillItem?: {estId?: number; estName?: string};
  customer?: object;
  customerName?: string;
};

/** Creates and edits an output record. */
export class ChanZhiDanForm extends Form<ChanZhiDanFormValues, Values> {
  constructor(
    initialValues: Partial<ChanZhiDanFormValues> | undefined,
    private readonly params: ChanZhiDanFormParams,
  ) {
    super(initialValues);
  }

  override getFields() {
    return sections(
      [...hidden('id'), ...billNumber(text('bill_code'), this.initialValues.billCode)],
      [billDate(text('out_date'), 'outDate'), ...this.getLink(), ...this.getCustomer()],
      [
        new FormFieldChanZhiItems({
          fieldName: 'items',
          title: text('items'),
          required: true,
          ...this.params.newItems,
        }),
      ],
      [new FormFieldImagePicker({fieldName: 'accessories', title: text('accessories')})],
      [
        billDepartment(text('department'), {picker: createOutputDepartmentPicker(), required: true}),
        typed(text('description'), 'description'),
        typed(text('remark'), 'remark'),
      ],
      [billTallySet(text('tally_set'))],
    );
  }

  private getLink() {
    const {ovBillRela, allTallySets} = this.params;
    const item = new FormFieldDocumentPicker({
      fieldName: 'businessBillItem',
      title: text('business_bill_item'),
      documentList: new YeWuItemsList(undefined, allTallySets),
      documentLabelFieldName: 'billCode',
    });
    if (ovBillRela === 'BI') return [item, ...hidden('businessBill')];
    const order = new FormFieldDocumentPicker({
      fieldName: 'businessBill',
      title: text('business_bill'),
      documentList: new YeWuListWorkCenter(undefined, allTallySets),
      documentLabelFieldName: 'billCode',
      qrCodeHandler: new GetDocumentQrCodeHandler('BUSINESS_BILL'),
    });
    return [order, ...hidden('businessBillItem')];
  }

  private getCustomer() {
    if (this.params.ovBillEstBb === 'Y') {
      return [fact(text('customer'), 'customerName'), ...hidden('customer')];
    }
    const customer = new FormFieldDocumentPicker({
      fieldName: 'customer',
      title: text('customer'),
      documentList: new CustomerListSelect('CLIENT'),
      documentLabelFieldName: 'customerName',
    });
    return [customer];
  }

  /** The customer is that of the order. One who is chosen without it has no order. */
  override updateOtherFieldValue(values: Values, fieldName: string): Values {
    const {businessBill, businessBillItem, customer} = values;
    if (fieldName === 'businessBill') {
      return {...values, ...toCustomer(businessBill?.customerId, businessBill?.customerName)};
    }
    if (fieldName === 'businessBillItem') {
      return {...values, ...toCustomer(businessBillItem?.estId, businessBillItem?.estName)};
    }
    if (fieldName !== 'customer' || !customer) return values;
    return {...values, businessBill: undefined, businessBillItem: undefined};
  }
}

function toCustomer(id?: number, name?: string) {
  const customer = getCustomerWithCustomerListSelect('CLIENT', id, name);
  return {customer, customerName: customer?.customerName};
}
