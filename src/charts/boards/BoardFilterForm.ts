import {t} from '@/i18n/translate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';

const fields = {
  department: () =>
    new FormFieldPicker({
      title: t('business:home.department'),
      picker: new MyDepartmentPicker(),
      labelFieldName: 'departmentName',
      valueFieldName: 'departmentId',
      required: true,
    }),
  tallySets: () => new FormFieldTallySet(),
};

/** Whose documents or people a board counts. */
export class BoardFilterForm extends Form {
  constructor(private readonly choices: (keyof typeof fields)[]) {
    super();
  }

  getFields() {
    return this.choices.map((choice) => fields[choice]());
  }
}
