import type {ColorScheme} from '@/ui/theme/themeColors';
import type {OperationColorScheme} from '../operations/DocumentOperation';

const colorSchemes: Record<OperationColorScheme, ColorScheme> = {
  primary: 'primary',
  green: 'success',
  red: 'danger',
  gray: 'muted',
};

/** The colours of an operation's button. A colour that isn't known gives none: the button has its own. */
export const getOperationColorScheme = (color: OperationColorScheme): ColorScheme | undefined =>
  colorSchemes[color];
