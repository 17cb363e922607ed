import {baseColor, type Shade} from './baseColor';
import {TLThemeManager} from './TLThemeManager';
import type {ColorScheme} from './themeColors';

/**
 * A status or accent colour; without a shade the one that suits the current scheme. A component that calls this
 * also calls `useAppTheme`, so that it is drawn again when the scheme changes.
 */
export function colorSchemeToColor(colorScheme: ColorScheme, shade?: Shade) {
  return baseColor[colorScheme][shade ?? (TLThemeManager.theme.colorScheme === 'dark' ? 900 : 500)];
}
