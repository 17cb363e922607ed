import {Text, View, type ViewProps} from 'react-native';
import type {Badge} from '@/core/display/badges';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {readableColor} from './readableColor';

type BadgeViewProps = ViewProps & {badge: Badge};

/** A document's state in a word, framed in its colour. */
export function BadgeView({badge: {value, colorScheme = 'primary'}, style, ...view}: BadgeViewProps) {
  const theme = useAppTheme();
  const color = readableColor(colorScheme, theme);
  return (
    <View
      {...view}
      style={[
        {
          paddingHorizontal: 3,
          paddingVertical: 2,
          borderWidth: 1,
          borderColor: color,
          borderRadius: BORDER_RADIUS_SM,
        },
        style,
      ]}
    >
      <Text numberOfLines={1} style={{fontSize: theme.fontSizes['2xs'], color}}>
        {value}
      </Text>
    </View>
  );
}
