import {act, fireEvent, screen, userEvent} from '@testing-library/react-native';
import type {PickerValue} from '@/core/util/PickerValue';
import {press, renderScreen} from '../../../tests/renderScreen';
import {Form} from '../Form';
import type {FormRecord} from '../FormField';
import {FormView} from '../FormView';
import {getFormValues, getSubmitValues} from '../formValues';
import {Picker} from '../pickers/Picker';
import {formRoutes} from '../routes';
import {FormFieldPicker, type FormFieldPickerProps} from './FormFieldPicker';

class ColourPicker extends Picker {
  name = 'ColourPicker';
  override async getValues() {
    const data = ['Red', 'Green', 'Blue'].map((label, place) => ({label, value: place + 1}));
    return {data, hasNextPage: false};
  }
}

const colourField = (props?: Partial<FormFieldPickerProps>) =>
  new FormFieldPicker({
    fieldName: 'colour',
    picker: new ColourPicker(),
    title: 'Colour',
    labelFieldName: 'colourName',
    valueFieldName: 'colourId',
    ...props,
  });

class ColourForm extends Form {
  constructor(
    record: FormRecord,
    private readonly props: Partial<FormFieldPickerProps>,
  ) {
    super(record);
  }
  override getFields() {
    return [colourField(this.props)];
  }
}

const onSubmit = jest.fn();
const open = (record: FormRecord, props: Partial<FormFieldPickerProps> = {}) =>
  renderScreen(<FormView form={new ColourForm(record, props)} onSubmitFormValues={onSubmit} />, formRoutes);
const submit = () => press('button', 'Submit');

test('takes one value with one press, and clears it', async () => {
  open({}, {required: true});
  await press('button', 'Colour');
  await press('checkbox', 'Green');
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({colourName: 'Green', colourId: 2});
  await press('button', 'Clear Colour');
  expect(await screen.findByRole('alert', {name: 'Colour cannot be empty!'})).toBeOnTheScreen();
});

test('locked, it can still be filled once where nobody could save the form without it', async () => {
  open({}, {editable: false});
  expect(screen.getByRole('button', {name: 'Colour Not Editable'})).toBeDisabled();
  screen.unmount();
  open({}, {editable: false, required: true});
  await press('button', 'Colour Please Select');
  await press('checkbox', 'Green');
  expect(await screen.findByRole('button', {name: 'Colour Green'})).toBeDisabled();
  expect(screen.queryByRole('button', {name: 'Clear Colour'})).toBeNull();
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({colourName: 'Green', colourId: 2});
});

test('takes several values once they are confirmed; leaving changes nothing', async () => {
  open({colourName: 'Red,Blue', colourId: '1,3'}, {allowMultiSelect: true});
  await press('button', 'Colour Red,Blue');
  await press('checkbox', 'Red');
  await press('button', 'Back');
  await press('button', 'Colour Red,Blue');
  await press('checkbox', 'Red');
  await press('checkbox', 'Green');
  await press('button', 'Confirm');
  await submit();
  expect(onSubmit).toHaveBeenLastCalledWith({colourName: 'Blue,Green', colourId: '3,2'});
});

test('takes a value typed by hand, on one screen also after a double tap', async () => {
  open({}, {canManuallyInput: true, manuallyInputValue: 0});
  const pencil = screen.getByRole('button', {name: 'Edit Colour'});
  act(() => {
    fireEvent.press(pencil);
    fireEvent.press(pencil);
  });
  await userEvent.type(await screen.findByLabelText('Colour'), ' Gold ');
  await press('button', 'Submit');
  expect(screen.queryByText('Manual Input')).toBeNull();
  await press('button', 'Colour Gold');
});

test.each<[string, FormRecord, PickerValue[] | undefined]>([
  [
    'several',
    {colourName: 'Red,Blue', colourId: '1,3'},
    [
      {label: 'Red', value: '1'},
      {label: 'Blue', value: '3'},
    ],
  ],
  ['a name with a comma', {colourName: 'Red, matt', colourId: 7}, [{label: 'Red, matt', value: 7}]],
  ['the id 0', {colourName: 'Other', colourId: 0}, [{label: 'Other', value: 0}]],
  ['an id without a name', {colourName: '', colourId: 7}, undefined],
])('reads %s from a record, and gives back the same', (_, record, colour) => {
  const fields = [colourField()];
  const values = getFormValues(fields, record);
  expect(values['colour']).toEqual(colour);
  if (colour) expect(getSubmitValues(fields, values)).toEqual(record);
});
