export const SystemDictionaryEnUS = {} as const;
