import type {LegalDictionaryEnUS} from '../en-US/legal';
import type {Translation} from '../TextKey';

export const LegalDictionaryZhCN: Translation<typeof LegalDictionaryEnUS> = {};
