import {textsBelow} from '@/i18n/textsBelow';
import {choice, status, typed} from '@/forms/fields/commonFields';
import {FormFieldAddress, type AddressValue} from '@/forms/fields/FormFieldAddress';
import {hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {DeliverAreaPicker} from '@/forms/pickers/values/orderPickers';
import type {CustomerContact, CustomerType} from '../Customer';

const text = textsBelow('business:customer_contact_form');

export type ContactFormValues = CustomerContact & {addressValue?: AddressValue};

/** One contact of a customer or supplier. */
export class CustomerContactForm extends Form<ContactFormValues> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    private readonly estType: CustomerType,
    initialValues?: ContactFormValues,
  ) {
    super(initialValues);
  }

  override getFields() {
    return [
      ...hidden('id'),
      typed(text('name'), 'contactName', {required: true, autoFocus: !this.initialValues.contactName}),
      typed(text('mobile'), 'mobile', {required: true, keyboardType: 'numeric'}),
      status(text('main_contact'), 'isMain', [
        {label: text('yes'), value: 'Y'},
        {label: text('no'), value: 'N'},
      ]),
      status(text('gender'), 'sex', [
        {label: text('male'), value: 'MAN'},
        {label: text('female'), value: 'FEMALE'},
      ]),
      typed(text('position'), 'possie'),
      typed(text('email'), 'email', {keyboardType: 'email-address'}),
      new FormFieldAddress({title: text('address'), fieldName: 'addressValue'}),
      // Goods are delivered to customers alone.
      ...(this.estType === 'CLIENT'
        ? [choice(text('delivery_area'), 'deliAreaId', new DeliverAreaPicker())]
        : hidden('deliAreaId', 'deliAreaName')),
      typed(text('phone'), 'phone', {keyboardType: 'numeric'}),
      typed(text('qq'), 'im', {keyboardType: 'numeric'}),
      typed(text('remark'), 'remark'),
    ];
  }
}
