import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {createButtonVariant} from './createButtonVariant';

/** The scheme's colour on a tint of it: the usual action. */
export const TLButtonSubtle = createButtonVariant((colorScheme, theme) => ({
  // On a dark card the muted shade would look like a disabled button's.
  title: colorScheme === 'muted' ? theme.colors.SecondaryLabelColor : colorSchemeToColor(colorScheme, 500),
  background:
    theme.colorScheme === 'dark' ? theme.colors.SystemFillColor : colorSchemeToColor(colorScheme, 100),
}));
