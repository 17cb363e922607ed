import {Pressable, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {LowPressableProps} from './LowPressable';

/** In browsers `hitSlop` does nothing: a view that takes no room lies in the pressable instead. */
export function LowPressable({
  height: _height,
  beside = DEFAULT_SPACE / 2,
  children,
  ...pressable
}: LowPressableProps) {
  return (
    <Pressable {...pressable}>
      <View
        style={{
          position: 'absolute',
          top: '50%',
          left: -beside,
          right: -beside,
          height: TOUCH_TARGET,
          marginTop: -TOUCH_TARGET / 2,
        }}
      />
      {children}
    </Pressable>
  );
}
