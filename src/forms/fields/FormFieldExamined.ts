import {t} from '@/i18n/translate';
import {FormFieldSegmentedValues} from './FormFieldSegmentedValues';

/** Filters by whether somebody has examined (审核) the documents. */
export class FormFieldExamined extends FormFieldSegmentedValues {
  constructor() {
    super({
      title: t('business:form_fields.examined.title'),
      labelFieldName: 'examinedLabel',
      valueFieldName: 'examined',
      values: [
        {label: t('business:form_fields.examined.unlimited')},
        {label: t('business:form_fields.examined.examined'), value: 'Y'},
        {label: t('business:form_fields.examined.unexamined'), value: 'N'},
      ],
    });
  }
}
