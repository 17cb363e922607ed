import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {billTallySet} from '@/forms/fields/billFields';
import {choice, person, status, typed} from '@/forms/fields/commonFields';
import {FormFieldAddress} from '@/forms/fields/FormFieldAddress';
import {FormFieldTextInputArea} from '@/forms/fields/FormFieldTextInputArea';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {AreaPicker, CustomerLevelPicker, CustomerTypePicker} from '@/forms/pickers/values/customerPickers';
import {
  DeliverAreaPicker,
  LadiTypePicker,
  NoteTypePicker,
  PayModePicker,
} from '@/forms/pickers/values/orderPickers';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';
import {FormFieldContact} from '../contacts/FormFieldContact';
import {FormFieldCustomerBank} from '../contacts/FormFieldCustomerBank';
import type {CustomerType} from '../Customer';
import {getNameWithCustomerType} from '../customerNames';
import type {CustomerFormValues} from './customerValues';

const text = textsBelow('business:customer_form');

/** Creates and edits a customer, a supplier or an outsourcing supplier. */
export class CustomerForm extends Form<CustomerFormValues> {
  constructor(
    private readonly customerType: CustomerType,
    initialValues?: Partial<CustomerFormValues>,
  ) {
    super(initialValues);
  }

  override getFields() {
    const isClient = this.customerType === 'CLIENT';
    return sections(
      [...this.getHeaderFields(), ...(isClient ? this.getClassFields() : [this.getAccountField()])],
      [
        new FormFieldContact({
          title: text('basic.contacts'),
          fieldName: 'contacts',
          estType: this.customerType,
          estId: this.initialValues.id,
        }),
      ],
      [
        ...this.getReachFields(),
        ...(isClient ? [choice(text('basic.delivery_area'), 'deliAreaId', new DeliverAreaPicker())] : []),
      ],
      ...(isClient ? [this.getInvoiceFields(), this.getTermFields()] : [this.getBankFields()]),
      [new FormFieldTextInputArea({title: text('remarks'), fieldName: 'remark'})],
      [person(text(isClient ? 'client_owner' : 'owner'), 'managerId'), billTallySet(text('account_set'))],
    );
  }

  private getHeaderFields() {
    const {customerCode, customerName} = this.initialValues;
    return [
      ...hidden('estType', 'id'),
      ...(customerCode ? [fact(text('basic.code'), 'customerCode')] : []),
      typed(getNameWithCustomerType(this.customerType) + text('basic.name'), 'customerName', {
        required: true,
        autoFocus: !customerName,
      }),
    ];
  }

  private getClassFields() {
    return [
      choice(text('basic.category'), 'estTypeId', new CustomerTypePicker()),
      choice(text('basic.level'), 'estLevelId', new CustomerLevelPicker()),
    ];
  }

  private getReachFields() {
    return [
      typed(text('basic.phone'), 'phone', {keyboardType: 'phone-pad'}),
      typed(text('basic.email'), 'email', {keyboardType: 'email-address'}),
      typed(text('basic.website'), 'webSite', {keyboardType: 'email-address'}),
      choice(text('basic.area'), 'areaId', new AreaPicker()),
      new FormFieldAddress({title: text('basic.address'), fieldName: 'addressValue'}),
    ];
  }

  private getInvoiceFields() {
    if (!mayEditCredit()) return [];
    return [
      choice(text('invoice.type'), 'ntId', new NoteTypePicker(), {labelFieldName: 'noteTypeName'}),
      typed(text('invoice.title'), 'invoName'),
      typed(text('invoice.tax_id'), 'invoCode'),
      typed(text('invoice.address_phone'), 'invoAddr'),
      typed(text('invoice.bank_name'), 'invoBankName'),
      typed(text('invoice.bank_account'), 'invoBankCode'),
    ];
  }

  private getTermFields() {
    const designTypes = [
      {label: text('design.company'), value: 'SELF'},
      {label: text('design.client'), value: 'CLIENT'},
    ];
    return [
      status(text('design.type'), 'designType', designTypes),
      ...(mayEditCredit()
        ? [choice(text('payment.mode'), 'payModeId', new PayModePicker()), this.getAccountField()]
        : []),
      choice(text('payment.pickup_method'), 'ladiType', new LadiTypePicker()),
    ];
  }

  private getBankFields() {
    return [
      new FormFieldCustomerBank({title: text('bank.account1'), fieldName: 'bank1'}),
      new FormFieldCustomerBank({title: text('bank.account2'), fieldName: 'bank2'}),
    ];
  }

  /** Our own account, over which both settle. */
  private getAccountField() {
    return choice(text('payment.settlement_account'), 'bankId', new BankAccountPicker(), {
      labelFieldName: 'bankAndAccountName',
    });
  }
}

const mayEditCredit = () => OperationService.isAdmin || OperationService.hasOperation('CRED_EDIT');
