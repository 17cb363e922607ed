import {t} from '@/i18n/translate';
import {FormField} from '../FormField';

export type FormFieldItemsProps = {fieldName?: string; title?: string; required?: boolean};

/** What all fields with items have in common. Where the items are, each says itself. */
abstract class ItemsField<Value, Props extends FormFieldItemsProps> extends FormField<Value> {
  constructor(readonly props: Props) {
    super(props.fieldName);
  }

  /** Those that count. */
  protected abstract getItemsOn(value: Value | undefined): readonly object[];

  override validate(value: Value | undefined) {
    const {required, title = ''} = this.props;
    return required && this.getItemsOn(value).length === 0 ? this.getEmptyError(title) : undefined;
  }

  protected getEmptyError(title: string) {
    return t('business:validation.field_required', {field: title});
  }
}

/** The lines of a document. Its row is a `TLFormItemList` that says how a line reads and which form edits it. */
export abstract class FormFieldItems<
  Items extends readonly object[],
  Props extends FormFieldItemsProps = FormFieldItemsProps,
> extends ItemsField<Items, Props> {
  /** The key by which an item says whether it is switched on. Those that are off stay, but don't count. */
  readonly switchKey?: keyof Items[number];

  protected override getItemsOn(value: Items | undefined) {
    const items: readonly Items[number][] = value ?? [];
    const {switchKey} = this;
    return items.filter((item) => switchKey === undefined || item[switchKey]);
  }
}

/** Lines beside what new ones need to know of their document, such as its customer: `{items, estId}`. */
export abstract class FormFieldItemsInContext<
  Value extends {items?: object[]},
  Props extends FormFieldItemsProps = FormFieldItemsProps,
> extends ItemsField<Value, Props> {
  protected override getItemsOn(value: Value | undefined) {
    return value?.items ?? [];
  }
}
