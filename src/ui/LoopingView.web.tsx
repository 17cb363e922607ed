import {View, type StyleProp, type ViewStyle} from 'react-native';
import type {LoopingViewProps} from './LoopingView';

/** Browsers move it by themselves: the library that phones need takes them a while to load. */
export function LoopingView({keyframes, duration, isSwinging = false, style, ...view}: LoopingViewProps) {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const movement = {
    animationKeyframes: keyframes,
    animationDuration: `${duration}ms`,
    animationIterationCount: 'infinite',
    animationDirection: isSwinging ? 'alternate' : 'normal',
    animationTimingFunction: 'ease-in-out',
  } as StyleProp<ViewStyle>;
  return <View {...view} style={[style, !isStill && movement]} />;
}
