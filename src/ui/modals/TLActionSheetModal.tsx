import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';
import {ModalWindow} from './ModalWindow';

type TLActionSheetModalProps = {
  visible: boolean;
  /** What a screen reader calls the sheet. */
  title?: string;
  /** The sheet asks its owner to hide it. */
  onRequestClose: (visible: false) => void;
  /** Runs once each time the sheet has closed. */
  onDismiss?: () => void;
  children: ReactNode;
};

/** A panel along the bottom edge, for a few choices. A tap that no control takes closes it. */
export function TLActionSheetModal({
  visible,
  title,
  onRequestClose,
  onDismiss,
  children,
}: TLActionSheetModalProps) {
  const {colors} = useAppTheme();
  const {top, bottom, left, right} = useSafeAreaInsets();
  const close = () => onRequestClose(false);
  return (
    <ModalWindow
      visible={visible}
      title={title}
      onRequestClose={close}
      onPressOutside={close}
      onClosed={onDismiss}
      style={{
        alignItems: 'stretch',
        justifyContent: 'flex-end',
        paddingTop: top,
        backgroundColor: 'rgba(0,0,0,0.2)',
      }}
    >
      <ScrollView
        style={{
          flexGrow: 0,
          borderTopLeftRadius: BORDER_RADIUS_SM,
          borderTopRightRadius: BORDER_RADIUS_SM,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        }}
        contentContainerStyle={{
          alignSelf: 'center',
          width: '100%',
          maxWidth: MAX_CONTENT_WIDTH,
          gap: DEFAULT_MARGIN,
          paddingTop: DEFAULT_MARGIN,
          paddingBottom: DEFAULT_MARGIN + bottom,
          paddingLeft: DEFAULT_MARGIN + left,
          paddingRight: DEFAULT_MARGIN + right,
        }}
      >
        {children}
      </ScrollView>
    </ModalWindow>
  );
}
