import {LanguageDetector} from './LanguageDetector';
import {Localization} from './Localization';

/** Sets the language in which the app starts. Never fails: without an answer the app speaks English. */
export async function setUpLocalization() {
  await LanguageDetector.detect()
    .then(changeLanguage)
    .catch(() => {});
}

/** Sets the language everywhere, and keeps it for the next start. */
export async function changeLanguage(tag: string) {
  Localization.language = tag;
  await LanguageDetector.cacheUserLanguage(tag);
}
