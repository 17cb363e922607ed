import {getSupportedLanguagesFromServerInfo} from '@/i18n/getSupportedLanguagesFromServerInfo';
import {ListPicker} from '../ListPicker';

/** A language in its own words. */
export function getLanguageName(code?: string) {
  if (code?.startsWith('zh')) return '中文';
  if (code?.startsWith('en')) return 'English';
  return code;
}

/** The languages that the server speaks. */
export class LanguagePicker extends ListPicker {
  readonly name = 'LanguagePicker';

  protected getAll() {
    return getSupportedLanguagesFromServerInfo().map((code) => ({label: getLanguageName(code), value: code}));
  }
}
