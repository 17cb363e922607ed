import {createButtonVariant} from './createButtonVariant';

/** A border and text in the scheme's colour: the lesser action. */
export const TLButtonOutline = createButtonVariant('outline');
