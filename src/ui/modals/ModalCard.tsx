import type {ReactNode} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';

/** Lifts cards and boxes off the dimmed screen behind them. On a dark one only the thin ring can be seen. */
export const raised = {
  borderRadius: BORDER_RADIUS_SM,
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2), 0 0 0 1px rgba(126, 126, 126, 0.3)',
};

export function useModalCardSize() {
  const {width, height} = useWindowDimensions();
  return {width: Math.min(Math.floor(width * 0.8), MAX_CONTENT_WIDTH), maxHeight: Math.floor(height * 0.8)};
}

/** The card of dialogs. The parts of a plain one paint their own backgrounds. */
export function ModalCard({isPlain, children}: {isPlain?: boolean; children: ReactNode}) {
  const {colors} = useAppTheme();
  const size = useModalCardSize();
  return (
    <View style={[size, !isPlain && [raised, {backgroundColor: colors.SystemBackgroundColor}]]}>
      {children}
    </View>
  );
}
