import {screen} from '@testing-library/react-native';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {FormFieldHeading, FormFieldTitleDesc, FormFieldValue} from './layoutFields';

class FactsForm extends Form {
  override getFields() {
    return [
      new FormFieldHeading('heading'),
      new FormFieldValue('id'),
      new FormFieldValue('size'),
      new FormFieldTitleDesc({fieldName: 'remaining', title: 'Remaining'}),
      new FormFieldTitleDesc({fieldName: 'price', title: 'Price'}),
      new FormFieldTitleDesc({fieldName: 'remark', title: 'Remark'}),
    ];
  }
}

test('shows facts in a readable way and gives them back as they are', async () => {
  const record = {heading: '', id: 0, size: null, remaining: 0, price: 12.34567, remark: ' '};
  const onSubmit = jest.fn();
  renderScreen(<FormView form={new FactsForm(record)} onSubmitFormValues={onSubmit} />);
  for (const text of ['No title', '0', '12.3457']) expect(screen.getByText(text)).toBeVisible();
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith(record);
});
