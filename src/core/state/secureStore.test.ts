import AsyncStorage from '@react-native-async-storage/async-storage';
import type * as SecureStore from 'expo-secure-store';
import {stored} from './stored';

test('a key chain that has lost its key holds nothing, and keeps nobody from logging in', async () => {
  await stored.host.set('old.test');
  const keyChain = jest.requireMock<typeof SecureStore>('expo-secure-store');
  jest.spyOn(keyChain, 'getItemAsync').mockRejectedValue(new Error('Could not decrypt the value'));
  jest.spyOn(keyChain, 'setItemAsync').mockRejectedValue(new Error('Could not encrypt the value'));
  expect(await stored.host.get()).toBeUndefined();
  await stored.host.set('erp.test');
  expect(await stored.host.get()).toBe('erp.test');
});

test('a full phone keeps nobody from logging in; its next start finds what was chosen before', async () => {
  await stored.activeRole.set('LB', 'user');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('database or disk is full'));
  await stored.activeRole.set('XSY', 'user');
  expect(await stored.activeRole.get('user')).toBe('XSY');
  expect(await AsyncStorage.getItem('useractiveRole')).toBe('LB');
});

test('what users save with a button is not called saved on a full phone', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('database or disk is full'));
  const settings = [{tallyId: 1, isActive: false}];
  await expect(stored.tallySetSettings.set(settings, 'user')).rejects.toThrow('disk is full');
  await expect(stored.homeFavoriteModule.set(['YWGL'], 'user', 'LB')).rejects.toThrow('disk is full');
});
