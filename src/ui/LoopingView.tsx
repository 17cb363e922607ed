import {View, type ViewProps} from 'react-native';
import {createAnimatedComponent, useReducedMotion, type CSSAnimationKeyframes} from 'react-native-reanimated';

const AnimatedView = createAnimatedComponent(View);

export type LoopingViewProps = ViewProps & {
  keyframes: CSSAnimationKeyframes;
  /** How long it takes from the first keyframe to the last. */
  duration: number;
  /** Goes back the way it came, in place of a jump to the first keyframe. */
  isSwinging?: boolean;
};

/** Repeats a movement without any work for JavaScript. It stands still where the user wants no motion. */
export function LoopingView({keyframes, duration, isSwinging = false, style, ...view}: LoopingViewProps) {
  const isStill = useReducedMotion();
  return (
    <AnimatedView
      {...view}
      style={[
        style,
        !isStill && {
          animationName: keyframes,
          animationDuration: duration,
          animationIterationCount: 'infinite',
          animationDirection: isSwinging ? 'alternate' : 'normal',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    />
  );
}
