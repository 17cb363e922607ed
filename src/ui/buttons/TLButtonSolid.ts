import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {createButtonVariant} from './createButtonVariant';

/** White on the scheme's colour: the main action. */
export const TLButtonSolid = createButtonVariant((colorScheme, {colors}) => ({
  title: 'white',
  background: colorScheme === 'muted' ? colors.SystemFillColor : colorSchemeToColor(colorScheme),
}));
