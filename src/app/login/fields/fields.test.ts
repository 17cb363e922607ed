import {Localization} from '@/i18n/Localization';
import {FormFieldAccountPassword, type AccountPasswordProps} from './FormFieldAccountPassword';
import {FormFieldLoginCheckBoxes} from './FormFieldLoginCheckBoxes';

const field = (props: Partial<AccountPasswordProps>) =>
  new FormFieldAccountPassword({fieldName: 'field', contentType: 'account', title: 'Field', ...props});

beforeEach(() => {
  Localization.language = 'en-US';
});

test.each([
  ['ip', ['192.168.1.10', '999.1.1.1', 'erp.example.com', 'a.b.cn'], true],
  [
    'ip',
    ['http://10.0.0.1', '10.0.0.1:8888', 'example.com/web', 'server', 'a.com', 'x.example.c1', 'x.cn '],
    false,
  ],
  ['port', ['0', '80', '65535'], true],
  ['port', ['65536', '99999', '08080', '-1', '8 8', '80 '], false],
] as const)('%s: %j are accepted: %s', (contentType, texts, isAccepted) => {
  const accepted = texts.filter((text) => !field({contentType}).validate(text));
  expect(accepted).toEqual(isAccepted ? texts : []);
});

test.each([
  ['nothing in a required field', {required: true}, '', 'Field is required!'],
  ['nothing where a length is asked for', {minLength: 1}, '', 'Field cannot be less than 1 characters!'],
  ['one character too many', {maxLength: 20}, 'x'.repeat(21), 'Field cannot be more than 20 characters!'],
  ['the longest text', {maxLength: 20}, 'x'.repeat(20), undefined],
])('%s', (_, props, text, message) => {
  expect(field(props).validate(text)).toBe(message);
});

test('blanks at the ends are checked but not sent', () => {
  expect(field({required: true}).validate(' ')).toBeUndefined();
  const sent = (text: string, avoidTrim = false) =>
    field({avoidTrim}).transformFormValueToSubmitValue({field: text}).field;
  expect([sent(' boss '), sent(' boss ', true), sent('  ')]).toEqual(['boss', ' boss ', undefined]);
  expect(sent('\u202d138 1234\u202c')).toBe('138 1234'); // as an iPhone copies it
});

test('nobody logs in without agreeing to the privacy policy', () => {
  const checkBoxes = new FormFieldLoginCheckBoxes('checkboxes');
  const agreed = {isCheckRememberAccount: false, isCheckPrivacyAgreement: true};
  expect(checkBoxes.validate(agreed)).toBeUndefined();
  expect(checkBoxes.validate({...agreed, isCheckPrivacyAgreement: false})).toBe(
    'Please agree to the Privacy Policy!',
  );
  expect(checkBoxes.validate()).toBeDefined();
});
