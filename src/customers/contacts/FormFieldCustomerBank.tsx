import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {useTranslation} from '@/i18n/useTranslation';
import {typed} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {FormField, type FormViewItemProps} from '@/forms/FormField';
import {TLFormItemValueRow} from '@/forms/rows/TLFormItemValueRow';
import {useChosenValue} from '@/forms/rows/useChosenValue';

/** A bank account of a supplier: the bank, the number and its holder. */
export type CustomerBankValue = {bankName?: string; bankAccCode?: string; bankAccName?: string};

export class FormFieldCustomerBank extends FormField<CustomerBankValue> {
  constructor(readonly props: {fieldName?: string; title: string}) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemCustomerBank;
  }
}

const toText = ({bankName, bankAccCode, bankAccName}: CustomerBankValue) =>
  StringUtils.join(' ', bankName, bankAccCode, bankAccName);

const text = textsBelow('business:forms.customer_bank');

class CustomerBankForm extends Form<CustomerBankValue> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      typed(text('bank_name'), 'bankName', {autoFocus: !toText(this.initialValues)}),
      typed(text('bank_acc_code'), 'bankAccCode', {keyboardType: 'numeric'}),
      typed(text('bank_acc_name'), 'bankAccName'),
    ];
  }
}

function FormViewItemCustomerBank({
  formField: {fieldName, props},
  value = {},
  error,
  ...row
}: FormViewItemProps<FormFieldCustomerBank>) {
  const {title} = props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemCustomerBank', 'Edited', fieldName];
  const choose = useChosenValue<CustomerBankValue>(queryKey, row);
  return (
    <TLFormItemValueRow
      title={title}
      error={error}
      text={toText(value)}
      placeholder={t('form_view.customer_bank.please_edit')}
      onPress={() => open('Form', {queryKey, title, form: new CustomerBankForm(value)})}
      onClear={() => choose(undefined)}
    />
  );
}
