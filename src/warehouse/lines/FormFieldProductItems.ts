import {t} from '@/i18n/translate';
import {FormFieldItemsInContext, type FormFieldItemsProps} from '@/forms/items/FormFieldItems';
import {FormViewItemProductItems} from './FormViewItemProductItems';
import type {ProductItemOptions, ProductItemsValue} from './ProductItemValues';

export type FormFieldProductItemsProps = FormFieldItemsProps &
  ProductItemOptions & {
    /** A new line begins with the choice of a storehouse, and shows what it has in stock. */
    needStorehouse?: boolean;
    /** Offers at first only what is in stock. */
    materialNotEmpty?: boolean;
    hideAddButton?: boolean;
    hideDeleteMaterialButton?: boolean;
  };

/** The materials of a document, each at most once. */
export class FormFieldProductItems extends FormFieldItemsInContext<
  ProductItemsValue,
  FormFieldProductItemsProps
> {
  protected override getEmptyError(title: string) {
    return t('business:form_fields.product_items.field_required', {title});
  }

  override getFormViewItem() {
    return FormViewItemProductItems;
  }
}
