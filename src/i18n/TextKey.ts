import type {BusinessDictionaryEnUS} from './en-US/business';
import type {CommonDictionaryEnUS} from './en-US/common';
import type {ComponentsDictionaryEnUS} from './en-US/components';
import type {LegalDictionaryEnUS} from './en-US/legal';
import type {ScreensDictionaryEnUS} from './en-US/screens';
import type {SystemDictionaryEnUS} from './en-US/system';

type AllOf<Union> = (Union extends unknown ? (part: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** The texts of a dictionary that lies in several files. */
type Joined<Parts extends readonly (() => object)[]> = AllOf<ReturnType<Parts[number]>>;

export type Dictionaries = {
  screens: Joined<typeof ScreensDictionaryEnUS>;
  components: Joined<typeof ComponentsDictionaryEnUS>;
  business: Joined<typeof BusinessDictionaryEnUS>;
  common: typeof CommonDictionaryEnUS;
  system: typeof SystemDictionaryEnUS;
  legal: typeof LegalDictionaryEnUS;
};

export type Namespace = keyof Dictionaries;

type WithNamespace<N extends Namespace> = {
  [Path in keyof Dictionaries[N] & string as `${N}:${Path}`]: Dictionaries[N][Path];
};

/** All texts by their full keys, such as "screens:login.title". As an interface it is worked out only once. */
export interface Texts
  extends
    WithNamespace<'screens'>,
    WithNamespace<'components'>,
    WithNamespace<'business'>,
    WithNamespace<'common'>,
    WithNamespace<'system'>,
    WithNamespace<'legal'> {}

export type TextKey = keyof Texts;

type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

export type Values<Name extends string = string> = Readonly<Record<Name, string | number>>;

/**
 * What the caller passes after the key: a value for each {{placeholder}} of the text, or nothing. A key without a text
 * stands for all texts here: it is the key that the compiler then complains of, not the values.
 */
export type TextValues<Text> = [Placeholder<Text>] extends [never]
  ? []
  : [Texts[TextKey]] extends [Text]
    ? [values?: Values]
    : [values: Values<Placeholder<Text>>];

/** The other language's table: the same keys, so that a missing text is an error of the compiler. */
export type Translation<English> = {readonly [Path in keyof English]: string};
