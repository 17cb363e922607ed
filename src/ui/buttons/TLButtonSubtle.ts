import {createButtonVariant} from './createButtonVariant';

/** The scheme's colour on a tint of it: the usual action. */
export const TLButtonSubtle = createButtonVariant('subtle');
