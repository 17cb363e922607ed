/** What both of the phone's stores offer: texts by key. A missing key reads as nothing. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/**
 * A full phone writes nothing, nor does one that has lost the key of its key chain. What such a store refuses lives until
 * the app ends: nobody loses a login for it. The next start finds what was stored before.
 */
export function withMemory(store: KeyValueStore): KeyValueStore {
  const memory = new Map<string, string>();
  return {
    get: async (key) => memory.get(key) ?? store.get(key),
    async set(key, text) {
      try {
        await store.set(key, text);
        memory.delete(key);
      } catch {
        memory.set(key, text);
      }
    },
    async remove(key) {
      memory.delete(key);
      await store.remove(key);
    },
  };
}
