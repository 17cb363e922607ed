import {textsBelow} from '@/i18n/textsBelow';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {fact, FormFieldHeading, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldInnerBusi} from '../innerBusi/FormFieldInnerBusi';
import {canEditItemPrice, followAmountAndPrice, type PricedItem} from './itemPricing';

export type ItemAmountAndPriceValues = Omit<
  PricedItem,
  'makeTypeId' | 'makeTypeName' | 'productId' | 'productName' | 'priceTypeName'
> & {
  heading?: string;
  priceTypeInfo?: string;
};

const text = textsBelow('business:form.amount_and_price');

/** Asks how many of an item, and for what price. */
export class YeWuDanItemAmountAndPriceForm extends Form<ItemAmountAndPriceValues, ItemAmountAndPriceValues> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonTitle = text('next_step');

  override getFields() {
    const {heading, content, specification, makeRequire, priceTypeInfo} = this.initialValues;
    const {unit, amount, price, priceType, innerBusi} = this.initialValues;
    const canEditPrice = canEditItemPrice({});
    return [
      ...hidden('unit', 'width', 'height', 'lengthType', 'priceType'),
      ...(heading ? [new FormFieldHeading('heading')] : []),
      ...(content ? [fact(text('content'), 'content')] : []),
      ...(specification ? [fact(text('specification'), 'specification')] : []),
      ...(makeRequire ? [fact(text('make_require'), 'makeRequire')] : []),
      ...(priceTypeInfo ? [fact(text('price_type'), 'priceTypeInfo')] : []),
      typedQuantity(text('amount'), 'amount', {required: true, autoFocus: !amount}),
      typedUnitPrice(text('unit_price'), 'price', {
        required: canEditPrice,
        editable: canEditPrice,
        autoFocus: Boolean(amount) && !price,
        placeholder: canEditPrice ? unit && text('unit_format', {unit}) : text('no_edit_permission'),
      }),
      priceType && priceType !== 'AMOUNT'
        ? fact(
            text('total_amount', {priceType: DocumentContentUtils.getPriceTypeName(priceType)}),
            'totalAmount',
          )
        : hidden('totalAmount'),
      fact(text('cost'), 'cost'),
      innerBusi?.innerBusi === 'Y'
        ? new FormFieldInnerBusi({title: text('inner_transaction'), fieldName: 'innerBusi'})
        : hidden('innerBusi'),
    ].flat();
  }

  override updateOtherFieldValue(values: ItemAmountAndPriceValues, fieldName: string) {
    return followAmountAndPrice(values, fieldName);
  }
}
