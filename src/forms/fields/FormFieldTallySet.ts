import {t} from '@/i18n/translate';
import type {Picker} from '../pickers/Picker';
import {AllTallySetPicker} from '../pickers/values/AllTallySetPicker';
import {QueryTallySetPicker} from '../pickers/values/QueryTallySetPicker';
import {FormFieldPicker} from './FormFieldPicker';

/** The tally sets that a list covers: one or more of the user's own. */
export class FormFieldTallySet extends FormFieldPicker {
  constructor(required = true, allowMultiSelect = true, picker: Picker = new QueryTallySetPicker()) {
    super({
      title: t('business:form_fields.tally_set.title'),
      labelFieldName: 'tallySet',
      valueFieldName: 'tallySetIds',
      picker,
      required,
      allowMultiSelect,
    });
  }
}

/** The same, from all tally sets of the company. */
export class FormFieldAllTallySet extends FormFieldTallySet {
  constructor(required?: boolean, allowMultiSelect?: boolean) {
    super(required, allowMultiSelect, new AllTallySetPicker());
  }
}
