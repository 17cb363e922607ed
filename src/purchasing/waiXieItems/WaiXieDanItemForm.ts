import {t} from '@/i18n/translate';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {typed, typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {FormFieldDocumentPicker} from '@/forms/fields/FormFieldDocumentPicker';
import {fact, FormFieldHeading, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {followAmountAndPrice} from '@/orders/items/itemPricing';
import {YeWuItemsList} from '@/orders/select/YeWuItemsList';
import type {OutsourcingItemValues} from './OutsourcingItem';

/** Changes one item of an outsourcing order. How it is measured and priced stays as it is. */
export class WaiXieDanItemForm extends Form<OutsourcingItemValues, OutsourcingItemValues> {
  override getFields() {
    const {priceType, specification, amount, unit} = this.initialValues;
    const specificationTitle = t('business:wai_xie_dan_item_form_specification');
    return [
      ...hidden('id', 'makeTypeId', 'width', 'height', 'lengthType', 'priceType'),
      ...hidden('makeTypeName', 'priceTypeName', 'unit', 'productName', 'productId'),
      new FormFieldHeading('heading'),
      typed(t('business:wai_xie_dan_item_form_content'), 'content'),
      priceType === 'AMOUNT'
        ? typed(specificationTitle, 'specification')
        : specification
          ? fact(specificationTitle, 'specification')
          : hidden('specification'),
      typed(t('business:wai_xie_dan_item_form_make_require'), 'makeRequire'),
      fact(t('business:wai_xie_dan_item_form_price_type'), 'priceTypeInfo'),
      typedQuantity(t('business:wai_xie_dan_item_form_amount'), 'amount', {
        required: true,
        autoFocus: !amount,
      }),
      typedUnitPrice(t('business:wai_xie_dan_item_form_price'), 'price', {
        required: true,
        placeholder: unit && t('business:wai_xie_dan_item_form_price_placeholder', {unit}),
      }),
      priceType && priceType !== 'AMOUNT'
        ? fact(
            t('business:wai_xie_dan_item_form_total') + DocumentContentUtils.getPriceTypeName(priceType),
            'totalAmount',
          )
        : hidden('totalAmount'),
      fact(t('business:wai_xie_dan_item_form_cost'), 'cost'),
      new FormFieldDocumentPicker({
        title: t('business:wai_xie_dan_item_form_source'),
        fieldName: 'businessBillItem',
        documentList: new YeWuItemsList(),
        documentLabelFieldName: 'billCode',
      }),
      new FormFieldImagePicker({
        title: t('business:wai_xie_dan_item_form_images'),
        fieldName: 'images',
        multiple: false,
      }),
    ].flat();
  }

  override updateOtherFieldValue(values: OutsourcingItemValues, fieldName: string) {
    return followAmountAndPrice(values, fieldName);
  }
}
