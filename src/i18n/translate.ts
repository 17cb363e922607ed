import type {Dictionaries, Namespace, TextKey, Texts, TextValues, Values} from './TextKey';
import {Localization} from './Localization';
import {BusinessDictionaryEnUS} from './en-US/business';
import {CommonDictionaryEnUS} from './en-US/common';
import {ComponentsDictionaryEnUS} from './en-US/components';
import {LegalDictionaryEnUS} from './en-US/legal';
import {ScreensDictionaryEnUS} from './en-US/screens';
import {SystemDictionaryEnUS} from './en-US/system';
import {BusinessDictionaryZhCN} from './zh-CN/business';
import {CommonDictionaryZhCN} from './zh-CN/common';
import {ComponentsDictionaryZhCN} from './zh-CN/components';
import {LegalDictionaryZhCN} from './zh-CN/legal';
import {ScreensDictionaryZhCN} from './zh-CN/screens';
import {SystemDictionaryZhCN} from './zh-CN/system';

type Table = Readonly<Record<string, string>>;

/**
 * The files of a dictionary, those that a start needs first. Each is behind a function: it is evaluated when a text is
 * looked for in it, which is as soon as those before it don't have the text.
 */
type Parts = readonly (() => Table)[];

const tables: Record<'en' | 'zh', Record<Namespace, () => Parts>> = {
  en: {
    screens: () => ScreensDictionaryEnUS,
    components: () => ComponentsDictionaryEnUS,
    business: () => BusinessDictionaryEnUS,
    common: () => [() => CommonDictionaryEnUS],
    system: () => [() => SystemDictionaryEnUS],
    legal: () => [() => LegalDictionaryEnUS],
  },
  zh: {
    screens: () => ScreensDictionaryZhCN,
    components: () => ComponentsDictionaryZhCN,
    business: () => BusinessDictionaryZhCN,
    common: () => [() => CommonDictionaryZhCN],
    system: () => [() => SystemDictionaryZhCN],
    legal: () => [() => LegalDictionaryZhCN],
  },
};

function findText(parts: Parts, path: string) {
  for (const part of parts) {
    const text = part()[path];
    if (text !== undefined) return text;
  }
  return undefined;
}

/** The text of a key such as "screens:login.title". The compiler knows the keys and the values each text wants. */
export function t<Key extends TextKey>(key: Key, ...[values]: TextValues<Texts[Key]>): string {
  return lookUpText(key, {values});
}

/**
 * The text of a key that is put together at run time (from a module code, say). Without a text the key's path
 * shows, or `defaultText`.
 */
export function lookUpText(key: string, {values, defaultText}: {values?: Values; defaultText?: string} = {}) {
  const {namespace, path} = splitKey(key);
  const text =
    findText(currentParts(namespace), path) ?? findText(tables.en[namespace](), path) ?? defaultText ?? path;
  // Servers send null for a name that is not there.
  return values ? text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => `${values[name] ?? ''}`) : text;
}

function splitKey(key: string): {namespace: Namespace; path: string} {
  const colon = key.indexOf(':');
  const namespace = key.slice(0, colon);
  return colon > 0 && isNamespace(namespace)
    ? {namespace, path: key.slice(colon + 1)}
    : {namespace: 'screens', path: key};
}

function isNamespace(name: string): name is keyof Dictionaries {
  return Object.hasOwn(tables.en, name);
}

function currentParts(namespace: Namespace) {
  return tables[Localization.language.split('-')[0] === 'zh' ? 'zh' : 'en'][namespace]();
}
