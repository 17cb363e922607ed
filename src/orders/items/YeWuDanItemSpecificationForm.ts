import {SystemConfigService} from '@/core/state/SystemConfigService';
import {toText} from '@/core/util/recordValues';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {choice, typed} from '@/forms/fields/commonFields';
import {FormFieldSpecification, type SpecificationValue} from '@/forms/fields/FormFieldSpecification';
import {FormFieldHeading, hidden} from '@/forms/fields/layoutFields';
import {readNumber} from '@/forms/fields/readNumber';
import {Form} from '@/forms/Form';
import {UnitPicker} from '@/forms/pickers/values/itemPickers';
import {ProductPicker} from '@/forms/pickers/values/ProductPicker';
import type {PricedItem} from './itemPricing';

export type ItemSpecificationValues = Pick<
  PricedItem,
  'content' | 'productId' | 'productName' | 'specification' | 'makeRequire' | 'priceType' | 'unit'
> & {
  heading?: string;
  /** The same text as `unit`. */
  unitName?: string;
  specificationValue?: SpecificationValue;
};

const text = textsBelow('business:form');

/** Asks what an item is made of and how large it is. */
export class YeWuDanItemSpecificationForm extends Form<ItemSpecificationValues, ItemSpecificationValues> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonTitle = text('next_step');

  override getFields() {
    const {priceType, specificationValue} = this.initialValues;
    const isPricedBySize = priceType !== 'AMOUNT';
    return [
      ...hidden('priceType'),
      new FormFieldHeading('heading'),
      typed(text('content'), 'content'),
      choice(text('material'), 'productId', new ProductPicker(), {
        labelFieldName: 'productName',
        canManuallyInput: SystemConfigService.data?.busiProd === 'INPUT',
        manuallyInputValue: 0,
      }),
      ...(isPricedBySize
        ? hidden('unit', 'unitName')
        : [choice(text('unit_of_measurement'), 'unit', new UnitPicker(), {canManuallyInput: true})]),
      new FormFieldSpecification({
        title: text('width_height'),
        fieldName: 'specificationValue',
        required: isPricedBySize,
        autoFocus: isPricedBySize && !specificationValue?.width,
        priceType: priceType ?? 'AMOUNT',
      }),
      typed(text('specification'), 'specification'),
      typed(text('production_requirements'), 'makeRequire'),
    ];
  }

  /** A new size takes the place of whatever stood in the row that describes it, typed text too. */
  override updateOtherFieldValue(values: ItemSpecificationValues, fieldName: string) {
    if (fieldName !== 'specificationValue') return values;
    const {lengthType, ...sides} = values.specificationValue ?? {};
    // "3m" is 3, as for the price: with the unit behind it the workshop would read "3mm".
    const [width, height] = [sides.width, sides.height].map((side) => toText(readNumber(side)) || side);
    const isGiven = values.priceType === 'LENG_M' ? width || height : width && height;
    const specification = isGiven
      ? DocumentContentUtils.getSpecifiction(width || '0', height || '0', lengthType)
      : undefined;
    return {...values, specification};
  }
}
