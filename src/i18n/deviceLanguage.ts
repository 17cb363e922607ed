import {getLocales} from 'expo-localization';

/** The language that the user prefers on this device. The browser has a twin of this file. */
export function deviceLanguage() {
  return getLocales()[0]?.languageCode ?? '';
}

/** Whether numbers are written "12,5" in the region that the device is set to. */
export function writesDecimalComma() {
  return getLocales()[0]?.decimalSeparator === ',';
}
