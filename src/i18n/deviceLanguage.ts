import {getLocales} from 'expo-localization';

/** The language that the user prefers on this device. The browser has a twin of this file. */
export function deviceLanguage() {
  return getLocales()[0]?.languageCode ?? '';
}
