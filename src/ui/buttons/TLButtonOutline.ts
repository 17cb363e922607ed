import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {createButtonVariant} from './createButtonVariant';

/** A border and text in the scheme's colour: the lesser action. */
export const TLButtonOutline = createButtonVariant((colorScheme, {colors}) => {
  // A title in the colour of the muted border would look like a disabled button's.
  if (colorScheme === 'muted')
    return {title: colors.SecondaryLabelColor, border: colors.PlaceholderTextColor};
  const color = colorSchemeToColor(colorScheme);
  return {title: color, border: color};
});
