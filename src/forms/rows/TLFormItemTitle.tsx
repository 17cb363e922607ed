import {Text, useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {getTextWidth, useCommonFontSize, WORD_JOINER} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {AppTheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The height of a row with one line. */
export const MIN_FORM_ITEM_HEIGHT = 56;

export const getFormItemTitleWidth = ({md}: AppTheme['fontSizes']) => md * 6 + DEFAULT_MARGIN * 2;

/** How much of a row is left for what stands beside the title. */
export function useRoomBesideTitle() {
  const {fontSizes} = useAppTheme();
  return useWindowDimensions().width - getFormItemTitleWidth(fontSizes) - DEFAULT_SPACE - DEFAULT_MARGIN;
}

export function useFitsBesideTitle(text: string) {
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  return getTextWidth(text) * fontSizes.md * fontScale <= useRoomBesideTitle();
}

type TLFormItemTitleProps = {
  title: string;
  isRequired?: boolean;
  /** Takes the whole width, for a title above its input. */
  isWide?: boolean;
};

/** The left column of a row. It keeps its width without a text, so that all rows stay aligned. */
export function TLFormItemTitle({title, isRequired, isWide}: TLFormItemTitleProps) {
  const {colors, fontSizes} = useAppTheme();
  const columnWidth = getFormItemTitleWidth(fontSizes);
  const room = {width: columnWidth - DEFAULT_MARGIN, lines: 2, fontSize: fontSizes.md};
  const fittingSize = useCommonFontSize([isRequired ? `${title}*` : title], room);
  const fontSize = isWide ? fontSizes.md : fittingSize;
  return (
    <View
      style={{
        width: isWide ? undefined : columnWidth,
        flexGrow: isWide ? 1 : 0,
        flexShrink: isWide ? 1 : 0,
        minHeight: isWide ? TOUCH_TARGET : MIN_FORM_ITEM_HEIGHT,
        justifyContent: 'center',
        padding: DEFAULT_MARGIN,
        paddingRight: 0,
      }}
    >
      <Text
        numberOfLines={room.lines}
        style={{fontSize, lineHeight: fontSize * 1.2, color: colors.SecondaryLabelColor}}
      >
        {title}
        {isRequired && <Text style={{color: colorSchemeToColor('danger', 500)}}>{`${WORD_JOINER}*`}</Text>}
      </Text>
    </View>
  );
}
