/** The library would find out calendars and currencies too, which delays the first screen by a tenth of a second. */
export function deviceLanguage() {
  return navigator.language;
}

export function writesDecimalComma() {
  return (1.5).toLocaleString(navigator.language).includes(',');
}
