import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {KeyValueStore} from './KeyValueStore';

/** The phone's key chain. Its keys may hold only letters, digits, ".", "-" and "_". */
export const secureStore: KeyValueStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
