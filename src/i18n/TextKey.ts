import type {BusinessDictionaryEnUS} from './en-US/business';
import type {CommonDictionaryEnUS} from './en-US/common';
import type {ComponentsDictionaryEnUS} from './en-US/components';
import type {LegalDictionaryEnUS} from './en-US/legal';
import type {ScreensDictionaryEnUS} from './en-US/screens';
import type {SystemDictionaryEnUS} from './en-US/system';

export type Dictionaries = {
  screens: typeof ScreensDictionaryEnUS;
  components: typeof ComponentsDictionaryEnUS;
  business: typeof BusinessDictionaryEnUS;
  common: typeof CommonDictionaryEnUS;
  system: typeof SystemDictionaryEnUS;
  legal: typeof LegalDictionaryEnUS;
};

export type Namespace = keyof Dictionaries;

/** A key with its namespace: "screens:login.title". */
export type TextKey = {[N in Namespace]: `${N}:${keyof Dictionaries[N] & string}`}[Namespace];

export type TextOf<Key extends string> = Key extends `${infer N extends Namespace}:${infer Path}`
  ? Path extends keyof Dictionaries[N]
    ? Dictionaries[N][Path]
    : never
  : never;

type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

/** What the caller passes after the key: a value for each {{placeholder}} of the text, or nothing. */
export type TextValues<Text> = [Placeholder<Text>] extends [never]
  ? []
  : [values: Readonly<Record<Placeholder<Text>, string | number>>];

/** The other language's table: the same keys, so that a missing text is an error of the compiler. */
export type Translation<English> = {readonly [Path in keyof English]: string};
