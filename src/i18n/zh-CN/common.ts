import type {CommonDictionaryEnUS} from '../en-US/common';
import type {Translation} from '../TextKey';

export const CommonDictionaryZhCN: Translation<typeof CommonDictionaryEnUS> = {};
