import type * as React from 'react';
import type {ModalProps} from 'react-native';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

/** React Navigation would warn of each function that a screen is given: see `App.tsx`. */
jest.mock('../node_modules/@react-navigation/core/lib/module/checkSerializable', () => ({
  checkSerializable: () => ({serializable: true}),
}));

/** Tests read faster than people do. */
jest.mock('../src/ui/modals/successTimes', () => ({TIME_TO_READ: 200, GLANCE: 200}));

/** The phone's key chain, as long as a test file runs. */
jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void kept.set(key, text),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});

/** The mock of a text box lacks this method. */
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => {
  const mock = jest.requireActual<{default: {prototype: object}}>(
    '@react-native/jest-preset/jest/mocks/TextInput',
  );
  Object.assign(mock.default.prototype, {setSelection() {}});
  return mock;
});

/** A modal window that reports when it has gone, as on a phone. */
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const {createElement, useEffect, useRef} = jest.requireActual<typeof React>('react');
  function Modal({visible = true, onDismiss, ...props}: ModalProps) {
    const wasVisible = useRef(false);
    useEffect(() => {
      if (wasVisible.current && !visible) onDismiss?.();
      wasVisible.current = visible;
    });
    return visible ? createElement('Modal', {...props, visible}) : null;
  }
  return {__esModule: true, default: Modal};
});
