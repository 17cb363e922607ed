import {useEffect, useRef, useState, type ReactNode} from 'react';
import {Modal, Platform, View, type ViewStyle} from 'react-native';
import {isStrayTap} from '../doubleTap';
import {useAppTheme} from '../theme/useAppTheme';
import {ToastHost} from '../toasts/ToastHost';

type ModalWindowProps = {
  visible: boolean;
  /** What a screen reader calls the window. */
  title?: string;
  /** The Android back button, or Escape in a browser. The owner decides whether to close. */
  onRequestClose: () => void;
  onPressOutside?: () => void;
  /** Runs once after each closing, when another window or screen can open. */
  onClosed?: () => void;
  /** Where the content stands: in the middle, unless this says otherwise. */
  style?: ViewStyle;
  children: ReactNode;
};

/** The one modal window of the app: dims the whole screen, and its content stands on that. */
export function ModalWindow({visible, title, onClosed, onRequestClose, ...backdrop}: ModalWindowProps) {
  const [isNeeded, setIsNeeded] = useState(visible);
  if (visible && !isNeeded) setIsNeeded(true);
  const isOpen = useRef(false);
  const reportClosed = () => {
    if (visible || !isOpen.current) return;
    isOpen.current = false;
    onClosed?.();
  };
  useEffect(() => {
    if (visible) isOpen.current = true;
    // iOS tells when the window has gone. Until then it opens no other.
    else if (Platform.OS !== 'ios') reportClosed();
  });
  if (!isNeeded) return null; // every screen has one or two windows that may never open
  return (
    <Modal
      visible={visible}
      aria-label={title}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onRequestClose}
      onDismiss={reportClosed}
    >
      <Backdrop {...backdrop} />
      <ToastHost />
    </Modal>
  );
}

/** In browsers, what draws a window hears of the clicks in it, too: a card would open with the first one. */
const keepClicks = Platform.select({web: {onClick: (event: Event) => event.stopPropagation()}});

/** A plain view that hears taps: a pressable would be one more stop for keyboards and screen readers. */
function Backdrop({
  onPressOutside,
  style,
  children,
}: Pick<ModalWindowProps, 'onPressOutside' | 'style' | 'children'>) {
  const isDark = useAppTheme().colorScheme === 'dark';
  return (
    <View
      {...keepClicks}
      tabIndex={-1} // where a browser begins: it would frame the first link or button as if it were chosen
      onStartShouldSetResponder={() => !!onPressOutside}
      // A touch browser clicks after the tap: that would press what the closing window uncovers.
      onResponderEnd={(event) => event.preventDefault()}
      onResponderRelease={(event) => isStrayTap(event) || onPressOutside?.()}
      style={[
        {
          flex: 1,
          outlineStyle: 'solid',
          outlineWidth: 0,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: isDark ? 'rgba(126,126,126,0.2)' : 'rgba(0,0,0,0.2)',
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}
