import type {Badge} from '@/documents/display/badges';
import type {ColorScheme} from '@/ui/theme/themeColors';

/** The badge of a state that not every document is in. */
export const badgeIf = (isIn: boolean, value: string, colorScheme: ColorScheme): Badge =>
  isIn ? {value, colorScheme} : {};
