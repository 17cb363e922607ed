import {t} from '@/i18n/translate';
import {FormField} from '../FormField';

export type FormFieldItemsProps = {fieldName?: string; title?: string; required?: boolean};

/** Some kinds keep more beside their items, such as the customer that a new item needs. */
type ItemsValue = readonly object[] | {items?: readonly object[]};

/** The lines of a document. Its row is a `TLFormItemList` that says how a line reads and which form edits it. */
export abstract class FormFieldItems<
  Value extends ItemsValue,
  Props extends FormFieldItemsProps = FormFieldItemsProps,
> extends FormField<Value> {
  constructor(readonly props: Props) {
    super(props.fieldName);
  }

  override validate(value: Value | undefined) {
    const items = value && 'items' in value ? value.items : (value as readonly object[] | undefined);
    return this.props.required && !items?.length ? this.getEmptyError(this.props.title ?? '') : undefined;
  }

  protected getEmptyError(title: string) {
    return t('business:validation.field_required', {field: title});
  }
}
