import {Text, type ColorValue} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type SmallTitleProps = {title?: string; fontSize?: number; color?: ColorValue};

/** Stands before its value, with the blank after its colon. */
export function SmallTitle({title = '', fontSize, color}: SmallTitleProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      numberOfLines={1}
      style={{
        marginRight: blankAfter(title),
        fontSize: fontSize ?? fontSizes.xs,
        color: color ?? colors.SecondaryLabelColor,
      }}
    >
      {title}
    </Text>
  );
}

/** The blank behind an English colon: at the end of a text it takes no room by itself, and some titles lack it. */
const blankAfter = (title: string) => (/[: ]$/.test(title) ? 4 : 0);
