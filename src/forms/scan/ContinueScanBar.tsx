import type {ReactNode} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';

type ContinueScanBarProps = {
  title: string;
  onPress: () => void;
  /** Other buttons, at its left. */
  children?: ReactNode;
};

/** Below what a code has brought: the way to the next code. */
export function ContinueScanBar({title, onPress, children}: ContinueScanBarProps) {
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        {children}
        <TLButtonSubtle colorScheme="success" title={title} onPress={onPress} containerStyle={{flex: 1}} />
      </View>
    </TLBottomToolBar>
  );
}
