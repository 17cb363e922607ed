export const ComponentsDictionaryEnUS = {} as const;
