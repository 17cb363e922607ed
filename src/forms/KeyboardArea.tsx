import {
  createContext,
  useContext,
  useEffect,
  useRef,
  useState,
  type ReactNode,
  type RefCallback,
} from 'react';
import {Keyboard, Platform, ScrollView, View, type ScrollViewProps} from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardProvider as LibraryProvider,
} from 'react-native-keyboard-controller';

export type KeyboardAreaProps = Pick<ScrollViewProps, 'refreshControl'> & {
  ref?: RefCallback<ScrollView>;
  children: ReactNode;
};

const HasLibrary = createContext(false);

/** The screens after the login stand inside this, so that their scrolling areas learn of each move of the keyboard. */
export function KeyboardProvider({children}: {children: ReactNode}) {
  return (
    <HasLibrary value={true}>
      <LibraryProvider>{children}</LibraryProvider>
    </HasLibrary>
  );
}

const hideEarly = async () => Keyboard.dismiss();

/** Hides the keyboard. Until it has gone, the library moves the area with it, and nobody else can scroll. */
export const useKeyboardHiding = () => (useContext(HasLibrary) ? KeyboardController.dismiss : hideEarly);

/** Room for the line under a text box: its error. */
const BELOW_THE_BOX = 48;

/** A scrolling area that keeps the box with the keyboard in sight. The browser has a lighter twin of this file. */
export function KeyboardArea({children, ...area}: KeyboardAreaProps) {
  if (!useContext(HasLibrary)) return <EarlyKeyboardArea {...area}>{children}</EarlyKeyboardArea>;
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

/**
 * For the few short forms before the login: the library and what it needs are a quarter of all that a start would
 * evaluate. iPhones make room for the keyboard by themselves; on Android the area ends above it.
 */
function EarlyKeyboardArea({children, ...area}: KeyboardAreaProps) {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (Platform.OS === 'ios') return undefined;
    const showing = Keyboard.addListener('keyboardDidShow', ({endCoordinates}) =>
      frame.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - endCoordinates.screenY)),
      ),
    );
    const hiding = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return (
    <View ref={frame} style={{flex: 1, paddingBottom: covered}}>
      <ScrollView
        {...area}
        style={{flex: 1}}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </View>
  );
}
