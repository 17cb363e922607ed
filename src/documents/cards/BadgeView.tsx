import {Text, type TextProps} from 'react-native';
import {BORDER_RADIUS_SM} from '@/core/util/layout';
import type {Badge} from '@/documents/display/badges';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type BadgeViewProps = Pick<TextProps, 'style'> & {badge: Badge};

/** A document's state in a word, framed in its colour. */
export function BadgeView({badge: {value, colorScheme = 'primary'}, style}: BadgeViewProps) {
  const theme = useAppTheme();
  const color = readableColor(colorScheme, theme);
  return (
    <Text
      numberOfLines={1}
      style={[
        {
          paddingHorizontal: 3,
          paddingVertical: 2,
          borderWidth: 1,
          borderColor: color,
          borderRadius: BORDER_RADIUS_SM,
          fontSize: theme.fontSizes['2xs'],
          color,
        },
        style,
      ]}
    >
      {value}
    </Text>
  );
}
