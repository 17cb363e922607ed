import {fireEvent, render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Keyboard, ScrollView, Text, View} from 'react-native';
import {KeyboardController} from 'react-native-keyboard-controller';
import {Form} from './Form';
import {FormField, type FormRecord, type FormViewItemProps} from './FormField';
import {FormView} from './FormView';
import {FormFieldNumber} from './fields/FormFieldNumber';
import {FormFieldTextInput} from './fields/FormFieldTextInput';
import {FormFieldTextInputArea} from './fields/FormFieldTextInputArea';
import {KeyboardProvider} from './KeyboardArea';

class TaxField extends FormFieldNumber {
  override isValid({formValues}: {formValues: FormRecord}) {
    return formValues.remark !== 'no tax';
  }
}

type Order = {name?: string; tax?: string; remark?: string};

class OrderForm extends Form<Order, Order> {
  override getFields() {
    return [
      new FormFieldTextInput({fieldName: 'name', title: 'Name', required: true}),
      new TaxField({fieldName: 'tax', title: 'Tax', required: true, fractionDigits: 2}),
      new FormFieldTextInputArea({fieldName: 'remark', title: 'Remark'}),
    ];
  }

  override updateOtherFieldValue(values: Order) {
    return values.remark === 'tax-free' ? {...values, tax: '0', remark: 'no tax'} : values;
  }
}

afterEach(() => jest.restoreAllMocks());

const box = (name: string) => screen.getByLabelText(name);
const submitButton = () => screen.getByRole('button', {name: 'Submit'});

test('a double press sends what is still being typed, once', () => {
  const submit = jest.fn();
  jest.spyOn(Keyboard, 'dismiss').mockReturnValue(); // it takes a moment until the box has lost the keyboard
  render(<FormView form={new OrderForm({tax: '5'})} onSubmitFormValues={submit} />);
  fireEvent(box('Name'), 'focus');
  fireEvent.changeText(box('Name'), ' Signs Ltd ');
  fireEvent.press(submitButton());
  fireEvent.press(submitButton());
  expect(submit).not.toHaveBeenCalled();

  fireEvent(box('Name'), 'blur');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(submit).toHaveBeenCalledWith({name: 'Signs Ltd', tax: '5', remark: undefined});
});

test('a refused form scrolls to its error once the keyboard of the phone has gone', async () => {
  let hide = () => {};
  jest.spyOn(KeyboardController, 'dismiss').mockReturnValue(new Promise((done) => (hide = done)));
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue(new View({}) as never);
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(function (this: View, answer) {
    answer(0, this.props.role === 'alert' ? 900 : 80, 360, this.props.role === 'alert' ? 30 : 600);
  });
  render(<FormView form={new OrderForm({tax: '5'})} />, {wrapper: KeyboardProvider});
  await userEvent.press(submitButton());
  expect(scrollTo).not.toHaveBeenCalled();
  hide();
  await waitFor(() => expect(scrollTo).toHaveBeenCalledWith({y: 520, animated: true}));
});

test('a refused form tells why and can be sent once it is corrected', async () => {
  const submit = jest.fn();
  const user = userEvent.setup();
  render(<FormView form={new OrderForm({tax: '5'})} onSubmitFormValues={submit} />);
  expect(screen.queryByText('Name cannot be empty!')).toBeNull();
  await user.press(submitButton());
  expect(screen.getByText('Name cannot be empty!')).toBeVisible();
  expect(box('Name')).toHaveProp('accessibilityHint', 'Name cannot be empty!');
  expect(submitButton()).toBeDisabled();

  await user.type(box('Name'), 'Signs Ltd');
  expect(screen.queryByText('Name cannot be empty!')).toBeNull();
  await user.press(submitButton());
  expect(submit).toHaveBeenCalledTimes(1);

  await user.press(screen.getByRole('button', {name: 'Clear Name'}));
  expect(screen.getByText('Name cannot be empty!')).toBeVisible();
});

test('a row that disappears while one types in it keeps its text and holds up no submit', () => {
  const submit = jest.fn();
  render(<FormView form={new OrderForm({name: 'Signs Ltd'})} onSubmitFormValues={submit} />);
  fireEvent(box('Tax'), 'focus');
  fireEvent.changeText(box('Tax'), '7');
  fireEvent.changeText(box('Remark'), 'no tax');
  expect(screen.queryByLabelText('Tax')).toBeNull();
  fireEvent.press(submitButton());
  expect(submit).toHaveBeenLastCalledWith({name: 'Signs Ltd', remark: 'no tax'});

  fireEvent.changeText(box('Remark'), '');
  fireEvent.press(submitButton());
  expect(submit).toHaveBeenLastCalledWith({name: 'Signs Ltd', tax: '7'});
});

test('a row that disappears leaves what a rule has just set', () => {
  const submit = jest.fn();
  render(<FormView form={new OrderForm({name: 'Signs Ltd', tax: '5'})} onSubmitFormValues={submit} />);
  fireEvent(box('Tax'), 'focus');
  fireEvent.changeText(box('Tax'), '7');
  fireEvent.changeText(box('Remark'), 'tax-free');
  fireEvent.changeText(box('Remark'), '');
  fireEvent.press(submitButton());
  expect(submit).toHaveBeenLastCalledWith({name: 'Signs Ltd', tax: '0'});
});

test('a message goes while its row is corrected, and comes back if the text is wrong', () => {
  const submit = jest.fn();
  render(<FormView form={new OrderForm({tax: '5'})} onSubmitFormValues={submit} />);
  fireEvent.press(submitButton());
  for (const [text, isRight] of [
    [' ', false],
    ['Signs Ltd', true],
  ] as const) {
    expect(submitButton()).toBeDisabled();
    fireEvent(box('Name'), 'focus');
    expect(screen.getByText('Name cannot be empty!')).toBeVisible();
    fireEvent.changeText(box('Name'), text);
    expect(screen.queryByText('Name cannot be empty!')).toBeNull();
    expect(submitButton()).toBeEnabled();
    fireEvent(box('Name'), 'blur');
    expect(screen.queryAllByText('Name cannot be empty!')).toHaveLength(isRight ? 0 : 1);
  }
});

test('another form starts over, and its text boxes show its values', () => {
  const {rerender} = render(<FormView form={new OrderForm({name: 'Old'})} />);
  fireEvent.changeText(box('Name'), 'Older');
  fireEvent.press(submitButton());
  expect(screen.getByText('Tax cannot be empty!')).toBeVisible();
  rerender(<FormView form={new OrderForm({name: 'New'})} />);
  expect(box('Name')).toHaveDisplayValue('New');
  expect(screen.queryByText('Tax cannot be empty!')).toBeNull();
});

test('a text of several lines keeps them: browsers join them in a box with one', () => {
  render(<FormView form={new OrderForm({name: 'Signs Ltd\nShanghai'})} />);
  expect(box('Name')).toHaveProp('multiline', true);
});

test('a change draws no other row again', () => {
  const drawn: string[] = [];
  function Row({formField, onChangeValue}: FormViewItemProps<Field>) {
    drawn.push(formField.fieldName);
    return <Text onPress={() => onChangeValue('new')}>{formField.fieldName}</Text>;
  }
  class Field extends FormField<string> {
    override getFormViewItem() {
      return Row;
    }
  }
  class TwoRows extends Form {
    override getFields() {
      return [new Field('first'), new Field('second')];
    }
  }
  render(<FormView form={new TwoRows()} />);
  fireEvent.press(screen.getByText('first'));
  expect(drawn).toEqual(['first', 'second', 'first']);
});
