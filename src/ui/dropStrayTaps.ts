import type {ReactNode} from 'react';
import {Pressable, type PressableProps} from 'react-native';
import {isStrayTap} from './doubleTap';

/**
 * Keeps the second tap of a double tap from what the first one has opened. It changes the component that all controls are
 * made of, those of libraries, too: call it before anything is drawn.
 */
export function dropStrayTaps() {
  const pressable = Pressable as unknown as {type: (props: PressableProps) => ReactNode};
  const {type: render} = pressable;
  pressable.type = ({onPress, ...props}) =>
    render({...props, onPress: onPress && ((event) => isStrayTap(event) || onPress(event))});
}
