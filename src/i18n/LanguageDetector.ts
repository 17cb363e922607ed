import {getLocales} from 'expo-localization';
import {stored} from '@/core/state/stored';

/** Finds the language in which the app starts, and keeps each one that is set. */
export const LanguageDetector = {
  async detect() {
    const kept = await stored.languageCode.get();
    return mapToSupportedLanguage(kept || getLocales()[0]?.languageCode || '');
  },

  cacheUserLanguage: (tag: string) => stored.languageCode.set(tag),
};

function mapToSupportedLanguage(code: string) {
  return code.startsWith('zh') ? 'zh-CN' : 'en-US';
}
