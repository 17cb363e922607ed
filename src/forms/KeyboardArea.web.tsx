import {Fragment, type ReactNode} from 'react';
import {ScrollView} from 'react-native';

/** A browser scrolls to the box with the keyboard by itself. */
export const KeyboardProvider = Fragment;

export function KeyboardArea({children}: {children: ReactNode}) {
  return <ScrollView style={{flex: 1}}>{children}</ScrollView>;
}
