import {render, screen, userEvent} from '@testing-library/react-native';
import {TLTextInput} from './TLTextInput';

test('reports what is typed, the end of editing and a cleared text', async () => {
  const user = userEvent.setup();
  const told = jest.fn();
  render(
    <TLTextInput
      placeholder="Remarks"
      defaultValue="old"
      onChangeText={(text) => told('text', text)}
      onEndEditing={(text) => told('end', text)}
      onClearText={() => told('cleared')}
    />,
  );
  const box = screen.getByLabelText('Remarks');
  await user.type(box, 's');
  await user.press(screen.getByRole('button', {name: 'Clear'}));
  expect(told.mock.calls).toEqual([['text', 'olds'], ['end', 'olds'], ['text', ''], ['cleared']]);
  expect(box).toHaveDisplayValue('');
  expect(screen.queryByRole('button')).toBeNull();
});

test('shows the text of its caller, who may also take it away', async () => {
  const onEndEditing = jest.fn();
  const {rerender} = render(<TLTextInput placeholder="Customer" onEndEditing={onEndEditing} />);
  rerender(<TLTextInput placeholder="Customer" value="Sun" onEndEditing={onEndEditing} />);
  await userEvent.press(screen.getByRole('button', {name: 'Search'}));
  expect(onEndEditing.mock.calls).toEqual([['Sun']]);

  rerender(<TLTextInput placeholder="Customer" value="Sun" editable={false} searchButton={false} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<TLTextInput placeholder="Customer" />);
  expect(screen.getByLabelText('Customer')).toHaveDisplayValue('');
});

test('on an iPhone, the keyboard for numbers has a key that closes it', () => {
  render(<TLTextInput placeholder="Quantity" keyboardType="numeric" />);
  const {returnKeyType, inputAccessoryViewButtonLabel} = screen.getByLabelText('Quantity').props;
  expect([returnKeyType, inputAccessoryViewButtonLabel]).toEqual(['done', 'Done']);
});
