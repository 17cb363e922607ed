import {Fragment} from 'react';
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useCommonFontSize} from '@/ui/textWidths';
import type {ListItemStatus} from './listItemStatuses';
import {readableColor} from './readableColor';

const HEIGHT = 32;

type TLGenericListItemStatusProps = {data: readonly ListItemStatus[]; width: number};

/** How far the document has come: one cell for each stage, each pointing into the next. */
export function TLGenericListItemStatus({data, width}: TLGenericListItemStatusProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const card = colors.SecondaryGroupedBackgroundColor;
  const cellWidth = getGridWidth(data.length, DEFAULT_SPACE, width);
  const titles = data.map(({title}) => title);
  const fontSize = useCommonFontSize(titles, {width: cellWidth, lines: 2, fontSize: fontSizes.sm});
  const cells = data.map(({descColorScheme = 'muted', ...texts}) => ({
    ...texts,
    color: readableColor(descColorScheme, theme),
    background:
      theme.colorScheme === 'dark' ? colors.GroupedBackgroundColor : colorSchemeToColor(descColorScheme, 100),
  }));
  return (
    <View
      style={{
        flexDirection: 'row',
        width,
        height: HEIGHT,
        marginTop: DEFAULT_MARGIN,
        backgroundColor: card,
      }}
    >
      {cells.map(({title, desc, color, background}, i) => (
        <Fragment key={i}>
          <RightArrow color={cells[i - 1]?.background ?? card} background={background} />
          <View style={{width: cellWidth, justifyContent: 'center', backgroundColor: background}}>
            <Text
              numberOfLines={2}
              role="img" // a sign: its colour says as much as its word
              accessibilityLabel={desc}
              style={{fontSize, lineHeight: fontSize * 1.15, textAlign: 'center', color}}
            >
              {title}
            </Text>
          </View>
        </Fragment>
      ))}
      <RightArrow color={cells.at(-1)?.background ?? card} background={card} />
    </View>
  );
}

/** The end of one cell, pointing into the beginning of the next. A box without a size has borders that are triangles. */
function RightArrow({color, background}: {color: string; background: string}) {
  return (
    <View style={{width: DEFAULT_SPACE, backgroundColor: background}}>
      <View
        style={{
          width: 0,
          height: 0,
          borderTopWidth: HEIGHT / 2,
          borderBottomWidth: HEIGHT / 2,
          borderLeftWidth: DEFAULT_SPACE,
          borderTopColor: 'transparent',
          borderBottomColor: 'transparent',
          borderLeftColor: color,
        }}
      />
    </View>
  );
}
