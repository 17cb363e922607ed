import type {ReactNode, Ref} from 'react';
import {Pressable, type PressableProps, type View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';

export type LowPressableProps = Omit<PressableProps, 'children' | 'hitSlop'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  /** How high it looks: without it, like a line of text. */
  height?: number;
  /** How far fingers find it at its sides: by default as far as they can where the next button is close. */
  beside?: number;
};

/** Looks lower than a finger needs, and is as high as that to the touch. */
export function LowPressable({height = 20, beside = DEFAULT_SPACE / 2, ...pressable}: LowPressableProps) {
  const above = Math.max(0, (TOUCH_TARGET - height) / 2);
  return <Pressable {...pressable} hitSlop={{top: above, bottom: above, left: beside, right: beside}} />;
}
