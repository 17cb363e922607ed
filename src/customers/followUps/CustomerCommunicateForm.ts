import type {TLImageData} from '@/core/files/TLImageData';
import {textsBelow} from '@/i18n/textsBelow';
import {date, status, typed} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import type {SegmentedOption} from '@/forms/fields/FormFieldSegmentedValues';
import {FormFieldTextInputArea} from '@/forms/fields/FormFieldTextInputArea';
import {hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormContext} from '@/forms/FormField';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import type {CustomerRef, CustomerType} from '../Customer';
import {CustomerListSelect} from '../select/CustomerListSelect';

const text = textsBelow('business:customer_communicate_form');

export type CustomerCommunicateFormValues = {
  title?: string;
  communicateTime?: string;
  nextTime?: string;
  communicateType?: string;
  content?: string;
  estType?: CustomerType;
  estTypeName?: string;
  customer?: CustomerRef;
  images?: TLImageData[];
  eventType?: string;
};

type FieldValues = {partnerType?: SegmentedOption; customer?: CustomerRef};

/** What was talked about with a customer or supplier, and when to go on. */
export class CustomerCommunicateForm extends Form<CustomerCommunicateFormValues, FieldValues> {
  override getFields() {
    const {title, estType} = this.initialValues;
    return [
      typed(text('title'), 'title', {required: true, autoFocus: !title}),
      date(text('communicate_time'), 'communicateTime', {mode: 'datetime', required: true}),
      date(text('next_time'), 'nextTime', {mode: 'datetime'}),
      new FormFieldTextInputArea({title: text('content'), fieldName: 'content'}),
      status(
        text('relation_type'),
        'estType',
        [
          {label: text('relation_types.client'), value: 'CLIENT'},
          {label: text('relation_types.provider'), value: 'PROVIDER'},
          {label: text('relation_types.cooperator'), value: 'COOPERATOR'},
        ],
        {fieldName: 'partnerType', required: true, editable: !estType},
      ),
      new FormFieldPartner('CLIENT', text('relation_types.client')),
      new FormFieldPartner('PROVIDER', text('relation_types.provider')),
      new FormFieldPartner('COOPERATOR', text('relation_types.cooperator')),
      new FormFieldImagePicker({title: text('attachment'), fieldName: 'images', multiple: false}),
      ...hidden('communicateType', 'eventType'),
    ];
  }

  override updateOtherFieldValue(values: FieldValues, fieldName: string) {
    return fieldName === 'partnerType' ? {...values, customer: undefined} : values;
  }
}

/** One for each kind of partner: that of the chosen kind shows, and all write the same field. */
class FormFieldPartner extends FormFieldDocumentPicker {
  constructor(
    private readonly customerType: CustomerType,
    title: string,
  ) {
    super({
      title,
      fieldName: 'customer',
      required: true,
      documentList: new CustomerListSelect(customerType),
      documentLabelFieldName: 'customerName',
    });
  }

  override isValid({formValues}: FormContext) {
    return (formValues as FieldValues).partnerType?.value === this.customerType;
  }
}
