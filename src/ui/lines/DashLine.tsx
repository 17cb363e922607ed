import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Line, type LineProps} from 'react-native-svg';
import {useAppTheme} from '../theme/useAppTheme';

type DashLineProps = {
  style?: StyleProp<ViewStyle>;
  stroke?: string;
  strokeDasharray?: LineProps['strokeDasharray'];
};

/** A dashed line, for places where a `TLSeparatorLine` is too heavy. It is as thick as its style is high. */
export function DashLine({style, stroke, strokeDasharray = [5, 5]}: DashLineProps) {
  const {colors} = useAppTheme();
  const {height} = StyleSheet.flatten(style) ?? {};
  const thickness = typeof height === 'number' ? height : 1;
  return (
    <Svg aria-hidden width="100%" height={thickness} style={style}>
      <Line
        x1="0"
        x2="100%"
        y1={thickness / 2}
        y2={thickness / 2}
        stroke={stroke || colors.SeparatorColor}
        strokeWidth={thickness}
        strokeDasharray={strokeDasharray}
      />
    </Svg>
  );
}
