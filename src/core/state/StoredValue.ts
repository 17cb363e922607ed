import type {KeyValueStore} from './KeyValueStore';

/** How a value is written as text. `read` gives nothing, or throws, for a text it can't make sense of. */
export interface Codec<Value> {
  read(text: string): Value | undefined;
  write(value: Value): string;
}

export const asText: Codec<string> = {read: (text) => text, write: (text) => text};

export const asFlag: Codec<boolean> = {
  read: (text) => (text === 'true' || text === 'false' ? text === 'true' : undefined),
  write: String,
};

export function asOneOf<Choice extends string>(...choices: Choice[]): Codec<Choice> {
  return {read: (text) => choices.find((choice) => choice === text), write: (choice) => choice};
}

export function asRecord<Value extends object>(): Codec<Value> {
  return {read: (text) => readJson<Value>(text, (value) => !Array.isArray(value)), write: JSON.stringify};
}

export function asList<Item>(): Codec<Item[]> {
  return {read: (text) => readJson<Item[]>(text, Array.isArray), write: JSON.stringify};
}

function readJson<Value>(text: string, fits: (value: object) => boolean): Value | undefined {
  const value: unknown = JSON.parse(text);
  return value && typeof value === 'object' && fits(value) ? (value as Value) : undefined;
}

/**
 * One value that the phone keeps: in which store, under which key, in which form. A stored text that can't be
 * read counts as nothing stored and is removed, so that it can't stand in the way of every later start.
 */
export class StoredValue<Value, KeyParts extends string[] = []> {
  constructor(
    private readonly store: KeyValueStore,
    private readonly codec: Codec<Value>,
    private readonly keyOf: (...parts: KeyParts) => string,
  ) {}

  async get(...parts: KeyParts): Promise<Value | undefined> {
    const key = this.keyOf(...parts);
    const text = await this.store.get(key);
    if (text === null) return undefined;
    const value = this.tryToRead(text);
    if (value === undefined) await this.store.remove(key);
    return value;
  }

  set(value: Value, ...parts: KeyParts) {
    return this.store.set(this.keyOf(...parts), this.codec.write(value));
  }

  remove(...parts: KeyParts) {
    return this.store.remove(this.keyOf(...parts));
  }

  private tryToRead(text: string) {
    try {
      return this.codec.read(text);
    } catch {
      return undefined;
    }
  }
}
