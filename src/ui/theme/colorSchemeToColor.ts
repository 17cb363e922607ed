import {baseColor, type Shade} from './baseColor';
import {TLThemeManager} from './TLThemeManager';
import type {ColorScheme} from './themeColors';

/**
 * A status or accent colour; without a shade the one for areas in the current scheme. Texts, icons and lines take
 * 500: what suits an area of a dark screen can't be read there. A component that calls this also calls
 * `useAppTheme`, so that it is drawn again when the scheme changes.
 */
export function colorSchemeToColor(colorScheme: ColorScheme, shade?: Shade) {
  return baseColor[colorScheme][shade ?? (TLThemeManager.theme.colorScheme === 'dark' ? 900 : 500)];
}
