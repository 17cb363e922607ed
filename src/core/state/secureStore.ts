import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import {withMemory} from './KeyValueStore';

/**
 * The phone's key chain. Its keys may hold only letters, digits, ".", "-" and "_". Some phones lose its own key with an
 * update: then nothing counts as stored.
 */
export const secureStore = withMemory({
  get: (key) => getItemAsync(key).catch(() => null),
  async set(key, text) {
    try {
      await setItemAsync(key, text);
    } catch (error) {
      await deleteItemAsync(key).catch(() => {}); // the next start must not mix an old token with a new login
      throw error;
    }
  },
  remove: (key) => deleteItemAsync(key),
});
