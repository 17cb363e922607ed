import {useMemo} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import type {LoopingViewProps} from './LoopingView';

/** Browsers move it by themselves: the library that phones need takes them a while to load. */
export function LoopingView({keyframes, duration, isSwinging = false, style, ...view}: LoopingViewProps) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // Keyframes only work in a style sheet.
  const {movement} = useMemo(
    () =>
      StyleSheet.create({
        movement: {
          animationKeyframes: keyframes,
          animationDuration: `${duration}ms`,
          animationIterationCount: 'infinite',
          animationDirection: isSwinging ? 'alternate' : 'normal',
          animationTimingFunction: 'ease-in-out',
        } as ViewStyle,
      }),
    [keyframes, duration, isSwinging],
  );
  return <View {...view} style={[style, !isStill && movement]} />;
}
