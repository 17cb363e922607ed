import {render, screen} from '@testing-library/react-native';
import {TLErrorMessage} from './TLErrorMessage';

const circular: {self?: unknown} = {};
circular.self = circular;

test.each([
  ['no error', undefined, undefined],
  ['an empty text', '', undefined],
  ['an error without a message', new Error(''), undefined],
  ['a text', 'No answer', 'No answer'],
  ['an error', new TypeError('No answer'), 'No answer'],
  ['a record of the server', {code: 7}, '{"code":7}'],
  ['what cannot be written', circular, 'Unknown error!'],
])('%s', (_, error, expected) => {
  render(<TLErrorMessage error={error} />);
  if (expected) expect(screen.getByRole('alert')).toContainElement(screen.getByText(expected));
  else expect(screen.toJSON()).toBeNull();
});
