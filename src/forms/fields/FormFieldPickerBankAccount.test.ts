import {Form} from '../Form';
import {FormState} from '../FormState';
import {BankAccountPicker} from '../pickers/values/BankAccountPicker';
import {QueryTallySetPicker} from '../pickers/values/QueryTallySetPicker';
import {FormFieldPicker} from './FormFieldPicker';
import {FormFieldPickerBankAccount} from './FormFieldPickerBankAccount';

test('offers the accounts of the tally set chosen last', () => {
  const picker = new BankAccountPicker(3);
  class PaymentForm extends Form {
    override getFields() {
      return [
        new FormFieldPicker({
          fieldName: 'tallySet',
          labelFieldName: 'tallySetName',
          valueFieldName: 'tallySetId',
          picker: new QueryTallySetPicker(),
        }),
        new FormFieldPickerBankAccount({
          labelFieldName: 'accountName',
          valueFieldName: 'accountId',
          tallySetFieldName: 'tallySet',
          picker,
        }),
      ];
    }
  }
  const state = new FormState(new PaymentForm());
  expect(picker.tallySetId).toBe(3);
  state.change('tallySet', [{label: 'Branch', value: '7'}]);
  expect(picker.tallySetId).toBe(7);
  state.change('tallySet', undefined);
  expect(picker.tallySetId).toBe(7);
});
