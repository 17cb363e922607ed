/** Marks of the direction of writing, blanks without a width and the like. Joiners stay: many emoji are made with them. */
const UNSEEN = /[\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;

/**
 * A typed or pasted text without the blanks at its ends, and without signs that nobody sees. An iPhone puts some around
 * the phone numbers that are copied from it: with them a number finds nobody, and can't be dialled.
 */
export const tidyText = (text: string) => text.replace(UNSEEN, '').trim();

/** Chinese keyboards also write digits and signs as wide as Chinese ones. */
export const toHalfWidth = (text: string) =>
  text.replace(/[！-～]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0));
