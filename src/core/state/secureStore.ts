import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import {withMemory} from './KeyValueStore';

/**
 * The phone's key chain. Its keys may hold only letters, digits, ".", "-" and "_". Some phones lose its own key with an
 * update: then nothing counts as stored.
 */
export const secureStore = withMemory({
  get: (key) => getItemAsync(key).catch(() => null),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
});
