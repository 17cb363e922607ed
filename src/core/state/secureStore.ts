import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {KeyValueStore} from './KeyValueStore';

/**
 * Some phones lose the key of their key chain with an update: it neither reads nor writes any more. Then nothing counts
 * as stored, and new values live until the app ends.
 */
const memory = new Map<string, string>();

/** The phone's key chain. Its keys may hold only letters, digits, ".", "-" and "_". */
export const secureStore: KeyValueStore = {
  get: async (key) => memory.get(key) ?? getItemAsync(key).catch(() => null),
  async set(key, text) {
    try {
      await setItemAsync(key, text);
      memory.delete(key);
    } catch {
      memory.set(key, text);
      await deleteItemAsync(key).catch(() => {}); // an old value must not come back at the next start
    }
  },
  async remove(key) {
    memory.delete(key);
    await deleteItemAsync(key);
  },
};
