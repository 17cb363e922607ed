import {t} from '@/i18n/translate';
import type {ColorScheme} from '@/ui/theme/themeColors';
import type {FormField, FormRecord} from './FormField';

/**
 * The base of every form: the record it starts from and its fields. `Submitted` is the record that the form gives
 * back; `Values` are the values by field name, for forms in which one field changes others.
 */
export abstract class Form<Submitted extends object = FormRecord, Values extends object = FormRecord> {
  /** Below the scrolling rows, or behind the last of them. */
  submitButtonPosition: 'endOfView' | 'endOfContent' = 'endOfView';
  submitButtonTitle: string = t('business:form.base.submit');
  submitButtonColorScheme: ColorScheme = 'success';

  constructor(public initialValues: Partial<Submitted> = {}) {}

  /** New field objects at each call, in the order of the rows. */
  abstract getFields(): FormField[];

  /** The values to keep after a change of one field: a changed copy where that field drives others. */
  updateOtherFieldValue(values: Values, _fieldName: string, _before: Values): Values {
    return values;
  }
}
