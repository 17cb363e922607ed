import {t} from '@/i18n/translate';
import {FormField} from '../FormField';

export type FormFieldItemsProps = {fieldName?: string; title?: string; required?: boolean};

/** Some kinds keep more beside their items, such as the customer that a new item needs. */
type ItemsValue = readonly object[] | {items?: readonly object[]};

type ItemOf<Value> = Value extends readonly (infer Item)[] | {items?: readonly (infer Item)[]} ? Item : never;

/** The lines of a document. Its row is a `TLFormItemList` that says how a line reads and which form edits it. */
export abstract class FormFieldItems<
  Value extends ItemsValue,
  Props extends FormFieldItemsProps = FormFieldItemsProps,
> extends FormField<Value> {
  /** The key by which an item says whether it is switched on. Those that are off stay, but don't count. */
  readonly switchKey?: keyof ItemOf<Value>;

  constructor(readonly props: Props) {
    super(props.fieldName);
  }

  override validate(value: Value | undefined) {
    const {required, title = ''} = this.props;
    return required && this.getItemsOn(value).length === 0 ? this.getEmptyError(title) : undefined;
  }

  protected getItemsOn(value: Value | undefined) {
    const held: ItemsValue = value ?? [];
    const items = ('length' in held ? held : (held.items ?? [])) as readonly ItemOf<Value>[];
    const {switchKey} = this;
    return items.filter((item) => switchKey === undefined || item[switchKey]);
  }

  protected getEmptyError(title: string) {
    return t('business:validation.field_required', {field: title});
  }
}
