import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {CustomerListSelect} from '@/customers/select/CustomerListSelect';
import {billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, date, person, status, typed, typedMoney} from '@/forms/fields/commonFields';
import {FormFieldAddress} from '@/forms/fields/FormFieldAddress';
import {FormFieldContactPicker} from '@/forms/fields/FormFieldContactPicker';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {FormFieldNumber} from '@/forms/fields/FormFieldNumber';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormContext, FormField} from '@/forms/FormField';
import {FormFieldImagePicker, type FormFieldImagePickerProps} from '@/forms/images/FormFieldImagePicker';
import type {Picker} from '@/forms/pickers/Picker';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {
  DeliverAreaPicker,
  LadiTypePicker,
  NoteTypePicker,
  PayModePicker,
} from '@/forms/pickers/values/orderPickers';
import {FormFieldStafferAndRatio} from '@/forms/staffers/FormFieldStafferAndRatio';
import {FormFieldYeWuItems} from '../items/FormFieldYeWuItems';
import type {OrderFormValues} from './OrderFormValues';
import {orderFormRules, type OrderRowValues} from './orderFormRules';

const text = textsBelow('business:yewudan_form');
const title = textsBelow('business:yewudan_form.fields');

/** Creates and edits a sales order. A quotation is written in the same form: it says what differs. */
export class YeWuDanForm extends Form<OrderFormValues, OrderRowValues> {
  constructor(
    initialValues?: OrderFormValues,
    private readonly isNumberedByHand = false,
  ) {
    super(initialValues);
  }

  /** The rows that are called after the kind of document. */
  protected titles = {
    billCode: title('bill_code'),
    orderDate: title('order_date'),
    itemsValue: title('order_details'),
    cost: title('order_amount'),
  };

  protected showsAmounts = OperationService.showBusinessBillCost;

  /** What is told of each attachment. */
  protected attachmentOptions: FormFieldImagePickerProps = {
    canInputWorkCenter: true,
    canInputType: true,
    canInputRemark: true,
  };

  protected getDeliveryFields(): FormField[] {
    return [
      choice(title('delivery_area'), 'deliverAreaId', new DeliverAreaPicker(), {fieldName: 'deliverArea'}),
      choice(title('pickup_method'), 'ladiType', new LadiTypePicker(), {required: true}),
    ];
  }

  protected getBillTypeFields(): FormField[] {
    return [
      status(title('bill_type'), 'billType', [
        {label: text('bill_type_options.normal'), value: 'N'},
        {label: text('bill_type_options.rework'), value: 'R'},
        {label: text('bill_type_options.sample'), value: 'T'},
      ]),
    ];
  }

  protected getTallySetField(): FormField {
    return billTallySet(title('billing_set'));
  }

  override getFields() {
    const {titles} = this;
    return sections(
      [
        ...hidden('id', 'innerBusi'),
        ...billNumber(titles.billCode, this.initialValues.billCode, this.isNumberedByHand),
        new FormFieldDocumentPicker({
          title: title('customer'),
          fieldName: 'customer',
          documentList: new CustomerListSelect('CLIENT'),
          documentLabelFieldName: 'customerName',
          required: true,
          editable: false,
        }),
        billDate(titles.orderDate, 'orderDate', {mode: 'datetime'}),
        date(title('deliver_date'), 'deliverDate', {mode: 'datetime', required: true}),
      ],
      [
        new FormFieldYeWuItems({
          title: titles.itemsValue,
          fieldName: 'itemsValue',
          required: true,
          showsAmounts: this.showsAmounts,
        }),
        ...hidden('currentItems'),
      ],
      [
        picked(title('note_type'), 'noteType', new NoteTypePicker()),
        ...(this.showsAmounts
          ? [
              new FormFieldTaxCost(typedMoney(title('tax_cost'), 'taxCost').props),
              typedMoney(title('discount_amount'), 'favCost'),
              fact(titles.cost, 'cost'),
            ]
          : hidden('taxCost', 'favCost', 'cost')),
        picked(title('payment_method'), 'payMode', new PayModePicker()),
        ...hidden('accountId', 'accountName'),
        date(title('settlement_date'), 'checkDate', {required: true}),
      ],
      [
        new FormFieldContactPicker({title: title('contact'), fieldName: 'contact'}),
        typed(title('phone'), 'phone', {keyboardType: 'numeric'}),
        new FormFieldAddress({title: title('delivery_address'), fieldName: 'addressValue'}),
        ...this.getDeliveryFields(),
        typed(title('pickup_requirements'), 'ladingRequire'),
      ],
      [
        billDepartment(title('department')),
        person(title('sales_person'), 'managerId', {fieldName: 'manager'}),
        people(title('merchandiser'), 'follower'),
        people(title('designer'), 'designer'),
        status(title('design_type'), 'designType', [
          {label: text('design_type_options.company'), value: 'SELF'},
          {label: text('design_type_options.client'), value: 'CLIENT'},
        ]),
        ...this.getBillTypeFields(),
      ],
      [
        typed(title('installation_requirements'), 'setupRequire'),
        typed(title('summary'), 'description'),
        typed(title('remarks'), 'remark'),
        choice(title('area'), 'areaId', new AreaPicker()),
        typed(title('contract_number'), 'contractCode', {keyboardType: 'email-address'}),
      ],
      [
        new FormFieldImagePicker({
          title: title('attachments'),
          fieldName: 'accessories',
          multiple: true,
          ...this.attachmentOptions,
        }),
        ...hidden('currentAccessories'),
      ],
      [this.getTallySetField()],
    );
  }

  override updateOtherFieldValue(values: OrderRowValues, fieldName: string, before: OrderRowValues) {
    return {...values, ...orderFormRules[fieldName]?.(values, before)};
  }
}

/** A choice that stays whole in the record: the row behind it says more than its name. */
const picked = (rowTitle: string, fieldName: 'noteType' | 'payMode', picker: Picker) =>
  choice(rowTitle, `${fieldName}Id`, picker, {fieldName, transformValue: false});

/** Several people with their shares. */
const people = (rowTitle: string, fieldName: 'follower' | 'designer') =>
  new FormFieldStafferAndRatio({
    title: rowTitle,
    fieldName,
    idFieldName: `${fieldName}IdStr`,
    nameFieldName: `${fieldName}NameStr`,
    allowMultiSelect: true,
  });

/** Without an invoice there is no tax, unless the order came with one. */
class FormFieldTaxCost extends FormFieldNumber {
  override isValid({formValues: {noteType, taxCost}}: FormContext<OrderRowValues>) {
    return Boolean(noteType?.length) || Number(taxCost ?? 0) !== 0;
  }
}
