import {stored} from '@/core/state/stored';
import {deviceLanguage} from './deviceLanguage';

/** Finds the language in which the app starts, and keeps each one that is set. */
export const LanguageDetector = {
  async detect() {
    const kept = await stored.languageCode.get();
    return mapToSupportedLanguage(kept || deviceLanguage());
  },

  cacheUserLanguage: (tag: string) => stored.languageCode.set(tag),
};

function mapToSupportedLanguage(code: string) {
  return code.startsWith('zh') ? 'zh-CN' : 'en-US';
}
