import {createButtonVariant} from './createButtonVariant';

/** White on the scheme's colour: the main action. */
export const TLButtonSolid = createButtonVariant('solid');
