export const CommonDictionaryEnUS = {} as const;
