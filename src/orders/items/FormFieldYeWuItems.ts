import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {FormViewItemYeWuItems} from './FormViewItemYeWuItems';
import type {OrderItemsValue} from './OrderItemValues';

/** What a customer orders, or is offered. */
export class FormFieldYeWuItems extends FormFieldItems<OrderItemsValue> {
  override getFormViewItem() {
    return FormViewItemYeWuItems;
  }
}
