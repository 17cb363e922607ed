import {screen, userEvent} from '@testing-library/react-native';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import type {FormRecord} from '../FormField';
import {FormView} from '../FormView';
import {getFormValues, getSubmitValues} from '../formValues';
import {formRoutes} from '../routes';
import {FormFieldStafferAndRatio} from './FormFieldStafferAndRatio';

const company = sampleCompany();
beforeEach(() => logIn(company()));

class InstallationForm extends Form {
  constructor(
    record: FormRecord,
    private readonly allowMultiSelect: boolean,
  ) {
    super(record);
  }

  override getFields() {
    return [
      new FormFieldStafferAndRatio({
        fieldName: 'installers',
        title: 'Installers',
        allowMultiSelect: this.allowMultiSelect,
        idFieldName: 'ids',
        nameFieldName: 'names',
      }),
    ];
  }
}

const onSubmit = jest.fn();
const open = (record: FormRecord, allowMultiSelect = true) =>
  renderScreen(
    <FormView form={new InstallationForm(record, allowMultiSelect)} onSubmitFormValues={onSubmit} />,
    formRoutes,
  );
const enter = async (name: string, ratio: string) => {
  const box = await screen.findByLabelText(new RegExp(`^${name}`));
  await userEvent.clear(box);
  await userEvent.type(box, ratio);
};
const submit = () => press('button', 'Submit');

test('adds an installer to those of the record; shares that add up to more than 1 are refused', async () => {
  open({ids: ';121:0.198;123:0.686;', names: '罗军 0.198;谢勇 0.686'});
  await press('button', 'Installers 罗军');
  await enter('罗军', '0.5');
  await press('button', 'Back to Select');
  await press('button', 'Design Office');
  await press('checkbox', 'Marco Rossi');
  await press('button', 'Confirm');
  expect(await screen.findByLabelText(/^罗军/)).toHaveDisplayValue('0.198');

  await enter('Marco Rossi', '0.117');
  await submit();
  expect(await screen.findByText('Total ratio cannot exceed 1')).toBeOnTheScreen();
  await press('button', 'OK');
  await enter('Marco Rossi', '0.1161');
  await submit();
  await press('button', 'Installers 罗军 0.198;谢勇 0.686;Marco Rossi 0.116');
  await press('button', 'Back$');
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({
    ids: ';121:0.198;123:0.686;111:0.116;',
    names: '罗军 0.198;谢勇 0.686;Marco Rossi 0.116',
  });
});

test('a single choice leads straight to the share', async () => {
  open({}, false);
  await press('button', 'Installers');
  await press('button', 'Design Office');
  await press('checkbox', '孙丽');
  await enter('孙丽', '1');
  await submit();
  await press('button', 'Installers 孙丽 1');
});

test('everybody may be taken away', async () => {
  open({ids: ';121:1;', names: '罗军 1'});
  await press('button', 'Installers 罗军');
  await press('tab', 'Select Installers');
  await press('button', 'Clear 罗军');
  await press('button', 'Confirm');
  await submit();
  await press('button', 'Installers Please Select');
  await press('button', 'Back$');
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({ids: '', names: ''});
});

test.each([
  ['a record without texts', {}, {ids: '', names: ''}],
  ['texts that name different numbers of people', {ids: ';1:0.5;2:0.5;', names: 'Ann 1'}, undefined],
  ['one text without the other', {ids: ';1:0.5;', names: null}, undefined],
  ['somebody without a share', {ids: ';1;', names: 'Ann Li'}, undefined],
])('sends back %s unless the user changes it', (_, record, expected) => {
  const fields = new InstallationForm(record, true).getFields();
  const values = getFormValues(fields, record);
  expect(getSubmitValues(fields, values)).toEqual(expected ?? record);
  expect(getSubmitValues(fields, {...values, installers: undefined})).toEqual({ids: '', names: ''});
});
