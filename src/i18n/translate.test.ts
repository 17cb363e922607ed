import {Localization} from './Localization';
import {lookUpText, t} from './translate';

jest.mock('./en-US/screens', () => ({
  ScreensDictionaryEnUS: [
    () => ({'photos.sent': '{{count}} of {{total}} photos sent to {{name}}'}),
    () => ({
      'photos.steps.choose': 'Choose',
      'photos.steps.send': 'Send',
      'photos.steps.late.title': 'Later',
    }),
  ],
}));
jest.mock('./zh-CN/screens', () => ({
  ScreensDictionaryZhCN: [() => ({'photos.steps.choose': '选择', 'photos.only_chinese': '仅中文'})],
}));

afterEach(() => {
  Localization.language = 'en-US';
});

test.each([
  ['a text of the current language', 'zh-CN', 'screens:photos.steps.choose', '选择'],
  ['a bare path is read in "screens"', 'zh-CN', 'photos.steps.choose', '选择'],
  ['a text missing in Chinese shows in English', 'zh-CN', 'screens:photos.steps.send', 'Send'],
  ['Chinese never stands in for English', 'en-US', 'screens:photos.only_chinese', 'photos.only_chinese'],
  ['a text missing everywhere shows its path', 'zh-CN', 'business:no.such.text', 'no.such.text'],
  ['any Chinese reads the Chinese texts', 'zh-Hant-TW', 'photos.steps.choose', '选择'],
  ['the bare tag of a server reads them too', 'zh', 'photos.steps.choose', '选择'],
  ['British English reads the English texts', 'en-GB', 'photos.steps.choose', 'Choose'],
  ['every other language reads the English texts', 'ja-JP', 'photos.steps.choose', 'Choose'],
])('%s', (_, language, key, text) => {
  Localization.language = language;
  expect(lookUpText(key)).toBe(text);
});

test('a default text stands in for a missing one only', () => {
  expect(lookUpText('business:server_version.unheard_of', {defaultText: 'unheard_of'})).toBe('unheard_of');
  expect(lookUpText('photos.steps.send', {defaultText: 'Other'})).toBe('Send');
});

test('values are put in as they are: markup unescaped, one count like many', () => {
  const values = {count: 1, total: 2, name: '<b>$& & "Li"</b>'};
  expect(lookUpText('photos.sent', {values})).toBe('1 of 2 photos sent to <b>$& & "Li"</b>');
});

test('a value that the server has not got shows as nothing', () => {
  const values = {count: 1, total: 2, name: null as unknown as string};
  expect(lookUpText('photos.sent', {values})).toBe('1 of 2 photos sent to ');
});

test('the compiler wants a value for each placeholder, and only those', () => {
  expect(t('business:form_fields.number.validation.min_error', {min: 6})).toBe('Cannot be less than 6');
  // @ts-expect-error -- the value is missing
  expect(t('business:form_fields.number.validation.min_error')).toBe('Cannot be less than {{min}}');
  // @ts-expect-error -- this text has no place for a value
  expect(t('common:confirm', {min: 6})).toBe('Confirm');
});
