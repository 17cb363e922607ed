import type {SystemDictionaryEnUS} from '../en-US/system';
import type {Translation} from '../TextKey';

export const SystemDictionaryZhCN: Translation<typeof SystemDictionaryEnUS> = {};
