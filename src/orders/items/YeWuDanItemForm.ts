import {textsBelow} from '@/i18n/textsBelow';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {choice, typed, typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {fact, FormFieldHeading, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {WorkCenterPicker} from '@/forms/pickers/values/workCenterPickers';
import {FormFieldInnerBusi} from '../innerBusi/FormFieldInnerBusi';
import {canEditItemPrice, followAmountAndPrice} from './itemPricing';
import {YeWuItemProcessPicker} from './itemProcesses';
import type {OrderItemValues} from './OrderItemValues';

const text = textsBelow('business:ye_wu_dan_item_form');

/** Changes one item of an order or a quotation. How it is measured and priced stays as it is. */
export class YeWuDanItemForm extends Form<OrderItemValues, OrderItemValues> {
  constructor(
    item: OrderItemValues,
    private readonly showsAmounts: boolean,
  ) {
    super(item);
  }

  override getFields() {
    const {priceType, specification, amount, innerBusi} = this.initialValues;
    const isPricedBySize = priceType !== 'AMOUNT';
    return [
      new FormFieldHeading('heading'),
      ...hidden('id', 'makeTypeId', 'makeTypeName', 'productId', 'productName', 'unit'),
      ...hidden('width', 'height', 'lengthType', 'priceType', 'priceTypeName'),
      typed(text('content'), 'content'),
      isPricedBySize
        ? specification
          ? fact(text('specification'), 'specification')
          : hidden('specification')
        : typed(text('specification'), 'specification'),
      typed(text('make_require'), 'makeRequire'),
      fact(text('price_type'), 'priceTypeInfo'),
      typedQuantity(text('amount'), 'amount', {required: true, autoFocus: !amount}),
      this.showsAmounts ? this.getPriceField() : hidden('price'),
      isPricedBySize && priceType
        ? fact(
            text('total_amount', {priceType: DocumentContentUtils.getPriceTypeName(priceType)}),
            'totalAmount',
          )
        : hidden('totalAmount'),
      this.showsAmounts ? fact(text('cost'), 'cost') : hidden('cost'),
      innerBusi?.innerBusi === 'Y'
        ? new FormFieldInnerBusi({title: text('inner_transaction'), fieldName: 'innerBusi'})
        : hidden('innerBusi'),
      choice(text('project_properties'), 'processValues', new YeWuItemProcessPicker(), {
        labelFieldName: 'processLabels',
        allowMultiSelect: true,
      }),
      choice(text('work_center'), 'wcId', new WorkCenterPicker()),
      new FormFieldImagePicker({title: text('effect_image'), fieldName: 'images', multiple: false}),
    ].flat();
  }

  private getPriceField() {
    const {unit} = this.initialValues;
    const editable = canEditItemPrice(this.initialValues);
    const hint = unit && text('unit_price.unit_format', {unit});
    return typedUnitPrice(text('unit_price.title'), 'price', {
      required: editable,
      editable,
      placeholder: editable ? hint : text('unit_price.no_permission'),
    });
  }

  override updateOtherFieldValue(values: OrderItemValues, fieldName: string) {
    return followAmountAndPrice(values, fieldName);
  }
}
