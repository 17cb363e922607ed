import {View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

type ProgressRingProps = {percent: number; size: number; color: string; trackColor: string};

/** A ring that fills clockwise from the top. */
export function ProgressRing({percent, size, color, trackColor}: ProgressRingProps) {
  const strokeWidth = Math.max(2, Math.floor(size * 0.1));
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const circle = {cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none'};
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={Math.round(percent)}>
      <Svg width={size} height={size} style={{transform: [{rotate: '-90deg'}]}}>
        <Circle {...circle} stroke={trackColor} />
        <Circle {...circle} stroke={color} strokeDasharray={[(length * percent) / 100, length]} />
      </Svg>
    </View>
  );
}
