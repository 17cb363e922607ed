export const ScreensDictionaryEnUS = {} as const;
