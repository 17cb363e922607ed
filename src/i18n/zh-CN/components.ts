import type {ComponentsDictionaryEnUS} from '../en-US/components';
import type {Translation} from '../TextKey';

export const ComponentsDictionaryZhCN: Translation<typeof ComponentsDictionaryEnUS> = {};
