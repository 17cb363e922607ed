export const LegalDictionaryEnUS = {} as const;
