import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {toText} from '@/core/util/recordValues';
import {useTranslation} from '@/i18n/useTranslation';
import {FormField, type FormRecord, type FormViewItemProps} from '@/forms/FormField';
import {TLFormItemValueRow} from '@/forms/rows/TLFormItemValueRow';
import {useChosenValue} from '@/forms/rows/useChosenValue';
import {joinCustomerLabels, readCustomerLabels, type CustomerLabel} from './CustomerLabel';

type FormFieldCustomerLabelProps = {
  title?: string;
  required?: boolean;
  /** The record's keys for the names and the ids, each joined by ",". */
  labelsFieldName: string;
  idsFieldName: string;
};

/** Filters customers by their labels. */
export class FormFieldCustomerLabel extends FormField<CustomerLabel[]> {
  constructor(readonly props: FormFieldCustomerLabelProps) {
    super();
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const labels = readCustomerLabels(
      toText(record?.[this.props.idsFieldName]),
      toText(record?.[this.props.labelsFieldName]),
    );
    return labels.length ? {[this.fieldName]: labels} : undefined;
  }

  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const {ids, names} = joinCustomerLabels((values[this.fieldName] as CustomerLabel[] | undefined) ?? []);
    return {[this.props.labelsFieldName]: names || undefined, [this.props.idsFieldName]: ids || undefined};
  }

  override getFormViewItem() {
    return FormViewItemCustomerLabel;
  }
}

/** The row of a list's filter. */
export const labelFilter = (title: string) =>
  new FormFieldCustomerLabel({title, labelsFieldName: 'labelItemNames', idsFieldName: 'labelItemIds'});

function FormViewItemCustomerLabel({
  formField: {props},
  value = [],
  error,
  ...row
}: FormViewItemProps<FormFieldCustomerLabel>) {
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemCustomerLabel', 'labelPicker'];
  const choose = useChosenValue<CustomerLabel[]>(queryKey, row);
  return (
    <TLFormItemValueRow
      title={props.title}
      required={props.required}
      error={error}
      text={joinCustomerLabels(value).names}
      placeholder={t('form_view.customer_label.please_select')}
      onPress={() => open('CustomerLabelPicker', {queryKey, initialSelectedValues: value})}
      onClear={() => choose(undefined)}
    />
  );
}
