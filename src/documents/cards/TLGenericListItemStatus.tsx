import {PixelRatio, Text, View, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useCommonFontSize} from '@/ui/textWidths';
import type {ListItemStatus} from './listItemStatuses';

const LOWEST_HEIGHT = 32;
const LINE = 1.15;

type Size = {width: number; height: number};
type TLGenericListItemStatusProps = {data: readonly ListItemStatus[]; width: number};

/** How far the document has come: one cell for each stage, each pointing into the next. */
export function TLGenericListItemStatus({data, width}: TLGenericListItemStatusProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const card = colors.SecondaryGroupedBackgroundColor;
  const cellWidth = getGridWidth(data.length, DEFAULT_SPACE, width);
  const titles = data.map(({title}) => title);
  const fontSize = useCommonFontSize(titles, {width: cellWidth, lines: 2, fontSize: fontSizes.sm});
  const height = Math.max(LOWEST_HEIGHT, Math.round(2 * LINE * fontSize * PixelRatio.getFontScale()));
  const cells = data.map(({descColorScheme = 'muted', ...texts}) => ({
    ...texts,
    color: readableColor(descColorScheme, theme),
    background:
      theme.colorScheme === 'dark' ? colors.GroupedBackgroundColor : colorSchemeToColor(descColorScheme, 100),
  }));
  return (
    <View style={{flexDirection: 'row', width, marginTop: DEFAULT_MARGIN}}>
      {cells.map(({title, desc, color, background}, i) => {
        const before = cells[i - 1]?.background ?? card;
        return (
          // Android can't turn borders of one colour into borders of two: such a cell becomes a new view
          <View
            key={`${i} ${before === background}`}
            style={pointedInto(before, background, {width: cellWidth, height})}
          >
            <Text
              numberOfLines={2}
              role="img" // a sign: its colour says as much as its word
              accessibilityLabel={desc}
              style={{
                position: 'absolute', // over the borders, which leave no room between them
                width: cellWidth,
                fontSize,
                lineHeight: fontSize * LINE,
                textAlign: 'center',
                color,
              }}
            >
              {title}
            </Text>
          </View>
        );
      })}
      <View style={pointedInto(cells.at(-1)?.background ?? card, card, {width: 0, height})} />
    </View>
  );
}

/**
 * A cell with the point of the one before it. It consists of its borders: they meet aslant, which makes a triangle of
 * the left one.
 */
const pointedInto = (before: string, background: string, {width, height}: Size): ViewStyle => ({
  justifyContent: 'center',
  width: DEFAULT_SPACE + width,
  height,
  borderLeftWidth: DEFAULT_SPACE,
  borderTopWidth: height / 2,
  borderBottomWidth: height / 2,
  borderColor: background,
  borderLeftColor: before,
  backgroundColor: background, // for the hairline that some screens leave between borders
});
