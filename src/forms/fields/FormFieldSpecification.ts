import {t} from '@/i18n/translate';
import {FormField} from '../FormField';
import type {LengthType, PriceType} from '../pickers/values/itemPickers';
import {FormViewItemSpecification} from './FormViewItemSpecification';
import {readNumber} from './readNumber';

/** Both sides as typed. */
export type SpecificationValue = {width?: string; height?: string; lengthType?: LengthType};

export type FormFieldSpecificationProps = {
  fieldName?: string;
  title?: string;
  required?: boolean;
  autoFocus?: boolean;
  /** Who pays for the longer side only may leave out the other. */
  priceType?: PriceType;
};

/** How large something is: width x height, in one unit. */
export class FormFieldSpecification extends FormField<SpecificationValue> {
  constructor(readonly props: FormFieldSpecificationProps) {
    super(props.fieldName);
  }

  override validate({width, height, lengthType}: SpecificationValue = {}) {
    const {required, title = '', priceType} = this.props;
    const typed = [width, height].filter(Boolean).map((side) => readNumber(side));
    const sides = typed.filter((side) => side !== undefined && side > 0).length;
    const isComplete =
      Boolean(lengthType) && !typed.includes(undefined) && sides >= (priceType === 'LENG_M' ? 1 : 2);
    return required && !isComplete ? t('business:form_field.specification.required', {title}) : undefined;
  }

  override getFormViewItem() {
    return FormViewItemSpecification;
  }
}
