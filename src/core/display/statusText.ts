import type {TextKey} from '@/i18n/TextKey';
import {lookUpText} from '@/i18n/translate';

type PathOf<Key> = Key extends `business:document_status.${infer Path}` ? Path : never;

/** Names one of the texts of states, types and kinds. */
export type StatusKey = PathOf<TextKey>;

export const statusText = (key: StatusKey) => lookUpText(`business:document_status.${key}`);
