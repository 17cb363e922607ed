import {View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';

type TouchAreaProps = {
  /** How far it reaches at the sides: by default as far as it can where the next button is close. */
  beside?: number;
};

/**
 * Stands first in a pressable that looks lower than a finger needs, and makes it as high to the touch. It takes no room.
 * In browsers `hitSlop` does nothing.
 */
export function TouchArea({beside = DEFAULT_SPACE / 2}: TouchAreaProps) {
  return (
    <View
      collapsable={false} // phones leave out views that show nothing
      style={{
        position: 'absolute',
        top: '50%',
        left: -beside,
        right: -beside,
        height: TOUCH_TARGET,
        marginTop: -TOUCH_TARGET / 2,
      }}
    />
  );
}
