import {DEFAULT_MARGIN} from '@/core/util/layout';
import {FittingText} from '../FittingText';
import {useAppTheme} from '../theme/useAppTheme';

const BLANK = '\u00a0';

/** The title above a group of rows. Without a title it keeps its height. */
export function SectionTitleRow({title, bgColor}: {title?: string; bgColor?: string}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <FittingText
      role={title ? 'heading' : undefined}
      style={{
        padding: DEFAULT_MARGIN,
        fontSize: fontSizes.md,
        fontWeight: 'bold',
        color: colors.SecondaryLabelColor,
        backgroundColor: bgColor,
      }}
    >
      {title || BLANK}
    </FittingText>
  );
}
