import {FormFieldItemsInContext, type FormFieldItemsProps} from '@/forms/items/FormFieldItems';
import {FormViewItemYeWuItems} from './FormViewItemYeWuItems';
import type {OrderItemsValue} from './OrderItemValues';

/** `showsAmounts`: the user sees what all items cost, and changes their prices. Without it, only what they have set. */
type FormFieldYeWuItemsProps = FormFieldItemsProps & {showsAmounts: boolean};

/** What a customer orders, or is offered. */
export class FormFieldYeWuItems extends FormFieldItemsInContext<OrderItemsValue, FormFieldYeWuItemsProps> {
  override getFormViewItem() {
    return FormViewItemYeWuItems;
  }
}
