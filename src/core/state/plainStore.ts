import AsyncStorage from '@react-native-async-storage/async-storage';
import {Platform} from 'react-native';
import {withMemory, type KeyValueStore} from './KeyValueStore';

/** For what users save with a button: they hear of it where the phone can't keep it. */
export const strictStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};

export const plainStore = withMemory(strictStore);

const tabStore: KeyValueStore = {
  get: async (key) => sessionStorage.getItem(key),
  set: async (key, text) => sessionStorage.setItem(key, text),
  remove: async (key) => sessionStorage.removeItem(key),
};

/** For what ends with the login. Each tab of a browser has its own, as it has a token of its own. */
export const loginStore = Platform.OS === 'web' ? tabStore : plainStore;
