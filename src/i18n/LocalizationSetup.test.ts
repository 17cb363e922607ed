import {getLocales} from 'expo-localization';
import {stored} from '@/core/state/stored';
import {Localization} from './Localization';
import {changeLanguage, setUpLocalization} from './LocalizationSetup';

jest.mock('expo-localization', () => ({getLocales: jest.fn(() => [])}));

function setPhoneLanguages(...codes: string[]) {
  jest.mocked(getLocales).mockReturnValue(codes.map((languageCode) => ({languageCode})) as never);
}

beforeEach(async () => {
  await stored.languageCode.remove();
  Localization.language = 'en-US';
});

test.each([
  ['a phone in Chinese of any region', undefined, ['zh'], 'zh-CN'],
  ['a phone in English', undefined, ['en', 'zh'], 'en-US'],
  ['a phone in another language', undefined, ['fr', 'zh'], 'en-US'],
  ['a phone that names no language', undefined, [], 'en-US'],
  ['the stored choice wins over the phone', 'en-US', ['zh'], 'en-US'],
  ['a stored bare tag', 'zh', ['en'], 'zh-CN'],
  ['a stored language without texts', 'ja', ['zh'], 'en-US'],
])('%s: the start language', async (_, kept, phone, language) => {
  if (kept) await stored.languageCode.set(kept);
  setPhoneLanguages(...phone);
  await setUpLocalization();
  expect(Localization.language).toBe(language);
  expect(await stored.languageCode.get()).toBe(language);
});

test('the next start speaks the language that was set last', async () => {
  setPhoneLanguages('en');
  await changeLanguage('zh');
  Localization.language = 'en-US';
  await setUpLocalization();
  expect(Localization.language).toBe('zh-CN');
});

test('a phone that can read nothing starts in English', async () => {
  jest.spyOn(stored.languageCode, 'get').mockRejectedValueOnce(new Error('disk'));
  await setUpLocalization();
  expect(Localization.language).toBe('en-US');
});
