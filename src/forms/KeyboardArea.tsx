import type {ReactNode, RefCallback} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';
import {KeyboardAwareScrollView} from 'react-native-keyboard-controller';

/** The app's root holds everything inside this, so that the scrolling area below learns of the keyboard. */
export {KeyboardProvider} from 'react-native-keyboard-controller';

export type KeyboardAreaProps = Pick<ScrollViewProps, 'refreshControl'> & {
  ref?: RefCallback<ScrollView>;
  children: ReactNode;
};

/** Room for the line under a text box: its error. */
const BELOW_THE_BOX = 48;

/** A scrolling area that keeps the box with the keyboard in sight. The browser has a lighter twin of this file. */
export function KeyboardArea({children, ...area}: KeyboardAreaProps) {
  return (
    <KeyboardAwareScrollView
      {...area}
      style={{flex: 1}}
      bottomOffset={BELOW_THE_BOX}
      keyboardDismissMode="none"
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
