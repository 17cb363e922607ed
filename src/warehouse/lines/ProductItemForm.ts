import {NumberUtils} from '@/core/util/NumberUtils';
import {t} from '@/i18n/translate';
import {typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {fact, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {ProductRow} from '@/forms/pickers/values/ProductPicker';
import {productModelToProductItemFormValuesModel} from './productItemConverters';
import type {ProductItemOptions, ProductItemValues} from './ProductItemValues';

/** Asks how much of a material, and for what price. */
export class ProductItemForm extends Form<ProductItemValues> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    line: ProductItemValues,
    private readonly options: ProductItemOptions = {},
    /** What is left in stock, as a hint. More can be asked for. */
    private readonly remainingAmount?: number | null,
  ) {
    super(line);
  }

  /** A new line, of a material that was chosen or scanned. */
  static ofProduct(product: ProductRow, options: ProductItemOptions, remainingAmount?: number | null) {
    const line = productModelToProductItemFormValuesModel(product);
    if (!options.useHistoryUnitPrice) line.unitPrice = undefined;
    return new ProductItemForm(line, options, remainingAmount);
  }

  override getFields() {
    const {amount, unitPrice} = this.initialValues;
    return [
      ...hidden('id', 'productId', 'extId'),
      fact(t('business:product_item_form.product_code'), 'productCode'),
      // The names of some materials differ only at their end.
      fact(t('business:product_item_form.product_name'), 'productName', {numberOfLines: 0}),
      fact(t('business:product_item_form.unit'), 'unit'),
      typedQuantity(t('business:product_item_form.amount'), 'amount', {
        required: true,
        autoFocus: !amount,
        placeholder: this.remainingAmount
          ? t('business:product_item_form.remaining_stock', {
              amount: NumberUtils.toString(this.remainingAmount),
            })
          : undefined,
      }),
      ...(this.options.showUnitPrice
        ? [
            typedUnitPrice(t('business:product_item_form.unit_price'), 'unitPrice', {
              required: true,
              autoFocus: Boolean(amount) && !unitPrice,
            }),
          ]
        : []),
      new FormFieldTextInput({
        fieldName: 'mark',
        title: t('business:product_item_form.mark'),
        maxLength: 200,
      }),
    ];
  }
}
