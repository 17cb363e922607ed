import {Text} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';

const BLANK = '\u00a0';

/** The title above a group of rows. Without a title it keeps its height. */
export function SectionTitleRow({title, bgColor}: {title?: string; bgColor?: string}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      role={title ? 'heading' : undefined}
      numberOfLines={1}
      style={{
        padding: DEFAULT_MARGIN,
        fontSize: fontSizes.md,
        fontWeight: 'bold',
        color: colors.SecondaryLabelColor,
        backgroundColor: bgColor,
      }}
    >
      {title || BLANK}
    </Text>
  );
}
