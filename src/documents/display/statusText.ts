import {textsBelow} from '@/i18n/textsBelow';

/** The texts of states, types and kinds. */
export const statusText = textsBelow('business:document_status');

export type StatusKey = Parameters<typeof statusText>[0];
