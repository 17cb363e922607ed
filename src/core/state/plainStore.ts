import AsyncStorage from '@react-native-async-storage/async-storage';
import type {KeyValueStore} from './KeyValueStore';

export const plainStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};
