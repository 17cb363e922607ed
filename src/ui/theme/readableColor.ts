import {colorSchemeToColor} from './colorSchemeToColor';
import type {AppTheme, ColorScheme} from './themeColors';

/** A scheme's colour for small texts: the scheme's usual shades are too faint for them, on a card and on a tint. */
export function readableColor(scheme: ColorScheme, {colorScheme}: AppTheme) {
  if (colorScheme === 'dark') return colorSchemeToColor(scheme, 400);
  return colorSchemeToColor(scheme, scheme === 'muted' ? 500 : 700); // darker, grey would stand out most
}
