import {View, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The circles of a route, and the arrows between them, stand in a column of this width. */
export function usePointWidth() {
  const {fontSizes} = useAppTheme();
  return 2 * fontSizes.lg + 2 * DEFAULT_SPACE;
}

type PointViewProps = {value: string; fontSize?: number; style?: StyleProp<ViewStyle>};

/** A place on a route: its number, or "start". */
export function PointView({value, fontSize, style}: PointViewProps) {
  const {colors, fontSizes} = useAppTheme();
  const width = usePointWidth();
  return (
    <View
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          width,
          height: width,
          paddingHorizontal: 2,
          borderWidth: 1,
          borderColor: colors.SecondaryLabelColor,
          borderRadius: width / 2,
        },
        style,
      ]}
    >
      <FittingText
        style={{fontSize: fontSize ?? fontSizes.md, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
      >
        {value}
      </FittingText>
    </View>
  );
}
