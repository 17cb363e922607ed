import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {CustomerListSelect} from '@/customers/select/CustomerListSelect';
import {billAccount, billDate, billDepartment, billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, date, person, typed, typedMoney} from '@/forms/fields/commonFields';
import {FormFieldContactPicker} from '@/forms/fields/FormFieldContactPicker';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {readNumberOrZero} from '@/forms/fields/readNumber';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {PayModePicker} from '@/forms/pickers/values/orderPickers';
import {FormFieldWaiXieItems} from '../waiXieItems/FormFieldWaiXieItems';
import type {OutsourcingOrderFormValues} from './waiXieDanValues';

const text = textsBelow('business:form');

/** Creates and edits an outsourcing order. */
export class WaiXieDanForm extends Form<OutsourcingOrderFormValues, OutsourcingOrderFormValues> {
  constructor(
    initialValues?: OutsourcingOrderFormValues,
    private readonly canInputBillCode = false,
  ) {
    super(initialValues);
  }

  override getFields() {
    const {billCode, tallySetId} = this.initialValues;
    return sections(
      [
        ...hidden('id'),
        ...billNumber(text('waixiedan_bill_code'), billCode, this.canInputBillCode),
        new FormFieldDocumentPicker({
          title: text('waixiedan_unit'),
          fieldName: 'customer',
          documentList: new CustomerListSelect('COOPERATOR'),
          documentLabelFieldName: 'customerName',
          required: true,
          editable: false,
        }),
      ],
      [
        billDate(text('waixiedan_date'), 'cooperDate', {mode: 'datetime'}),
        date(text('delivery_date'), 'gatherDate', {mode: 'datetime', required: true}),
      ],
      [
        new FormFieldWaiXieItems({title: text('waixiedan_details'), fieldName: 'itemsValue', required: true}),
        ...hidden('currentItems'),
      ],
      [
        typedMoney(text('discount_amount'), 'favCost'),
        fact(text('waixiedan_amount'), 'cost'),
        choice(text('payment_method'), 'payModeId', new PayModePicker()),
        billAccount(text('payment_account'), 'bankAccountId', tallySetId),
      ],
      [
        new FormFieldContactPicker({title: text('contact'), fieldName: 'contact'}),
        typed(text('phone'), 'phone', {keyboardType: 'numeric'}),
        typed(text('address'), 'address'),
      ],
      [
        billDepartment(text('department')),
        person(text('salesperson'), 'managerId'),
        ...hidden('imprest'),
        typed(text('summary'), 'description'),
        typed(text('remarks'), 'remark'),
      ],
      [
        new FormFieldImagePicker({
          title: text('attachments'),
          fieldName: 'accessories',
          canInputRemark: true,
        }),
        ...hidden('currentAccessories'),
      ],
      [billTallySet(text('billing_account_set'))],
    );
  }

  override updateOtherFieldValue(values: OutsourcingOrderFormValues, fieldName: string) {
    return {...values, ...rules[fieldName]?.(values)};
  }
}

type Rule = (values: OutsourcingOrderFormValues) => OutsourcingOrderFormValues;

const getUpdatedDataWithFavCost: Rule = ({itemsValue, favCost}) => {
  const total = (itemsValue?.items ?? []).reduce((sum, {cost}) => sum + StringUtils.toFloat(cost), 0);
  return {cost: total - readNumberOrZero(favCost)};
};

/** A contact that was chosen brings their phone and address along; a name that was typed brings nothing. */
const getUpdatedDataWithContact: Rule = ({contact: {mobile, address} = {}}) => ({
  ...(mobile && {phone: mobile}),
  ...(address && {address}),
});

/** What else changes with a row. */
const rules: Partial<Record<string, Rule>> = {
  contact: getUpdatedDataWithContact,
  itemsValue: getUpdatedDataWithFavCost,
  favCost: getUpdatedDataWithFavCost,
};
