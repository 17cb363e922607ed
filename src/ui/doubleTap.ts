import type {GestureResponderEvent} from 'react-native';
import {TOUCH_TARGET} from '@/core/util/layout';

/** In milliseconds: within it, a second tap belongs to the first. */
export const DOUBLE_TAP = 300;

type Touch = Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'>;

/** The last tap, and the control that it was meant for, if it met one. */
let last: {control: unknown; touch: Touch} = {control: null, touch: {pageX: 0, pageY: 0, timestamp: 0}};

/** Soon after it, and in the same place. Keys and screen readers press without a touch: that is never a second one. */
const isSecondOf = (first: Touch, {pageX, pageY, timestamp}: Touch) =>
  timestamp - first.timestamp < DOUBLE_TAP &&
  Math.hypot(pageX - first.pageX, pageY - first.pageY) < TOUCH_TARGET / 2;

/**
 * Whether a tap is the second of a double tap and meets another control than the first: one that has only just come there,
 * and that nobody means. To be asked once for each tap.
 */
export function isStrayTap(
  {currentTarget: control, nativeEvent: touch}: {currentTarget: unknown; nativeEvent: Touch},
  isSecond = isSecondOf(last.touch, touch),
) {
  const isStray = isSecond && last.control !== null && control !== last.control;
  last = {control: isStray ? last.control : control, touch}; // a third tap belongs to the first, too
  return isStray;
}

/** For rows that leave with a tap: the next one comes under the finger, and whoever goes on tapping there means it. */
export const expectNextTap = () => void (last = {...last, control: null});
