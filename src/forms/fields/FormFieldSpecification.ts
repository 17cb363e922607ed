import {t} from '@/i18n/translate';
import {FormField} from '../FormField';
import type {LengthType, PriceType} from '../pickers/values/itemPickers';
import {FormViewItemSpecification} from './FormViewItemSpecification';
import {isUnclear, readNumber} from './readNumber';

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
    const typed = [width, height];
    const count = typed.filter((side) => (readNumber(side) ?? 0) > 0).length;
    const isComplete = lengthType && !typed.some(isUnclear) && count >= (priceType === 'LENG_M' ? 1 : 2);
    return required && !isComplete ? t('business:form_field.specification.required', {title}) : undefined;
  }

  override getFormViewItem() {
    return FormViewItemSpecification;
  }
}
