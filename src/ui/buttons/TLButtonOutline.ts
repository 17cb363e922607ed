import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {createButtonVariant} from './createButtonVariant';

/** A border and text in the scheme's colour: the lesser action. */
export const TLButtonOutline = createButtonVariant((colorScheme, {colors}) => {
  const color = colorScheme === 'muted' ? colors.PlaceholderTextColor : colorSchemeToColor(colorScheme);
  return {title: color, border: color};
});
