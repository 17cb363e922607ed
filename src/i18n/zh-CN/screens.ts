import type {ScreensDictionaryEnUS} from '../en-US/screens';
import type {Translation} from '../TextKey';

export const ScreensDictionaryZhCN: Translation<typeof ScreensDictionaryEnUS> = {};
