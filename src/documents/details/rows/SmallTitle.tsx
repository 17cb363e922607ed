import {Text} from 'react-native';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Stands before pictures, with the blank after its colon. */
export function SmallTitle({title = ''}: {title?: string}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      numberOfLines={1}
      style={{marginRight: blankAfter(title), fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}
    >
      {title}
    </Text>
  );
}

/** The blank behind an English colon: at the end of a text it takes no room by itself, and some titles lack it. */
const blankAfter = (title: string) => (/[: ]$/.test(title) ? 4 : 0);
