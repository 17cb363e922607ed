/*
 * Builds what stands above a list's rows from up to three parts: a search box, a warning and a
 * block of sums. Without any of them only a spacer is left. The sums are the intricate part: the
 * widths of their texts are estimated first, then one common scale is chosen for the letters, and
 * the tiles are split into rows to suit. The search text lives in the parent, which gets the
 * changes through callbacks.
 */
import {Text, useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import type {SummaryItem} from '@/documents/display/summaryItems';
import {FittingText} from '@/ui/FittingText';
import {InformationIcon} from '@/ui/icons/AppIcons';
import {TLTextInput} from '@/ui/inputs/TLTextInput';
import {getTextWidth} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLDocumentListHeaderProps = {
  documentListItemStyle?: 'card' | 'normal';
  hasSearchBar?: boolean;
  searchBarPlaceholder?: string;
  searchKey?: string;
  onChangeSearchKey?: (text: string) => void;
  onEndEditingSearchKey?: (text: string) => void;
  onClearSearchKey?: () => void;
  /** A warning above the rows. */
  message?: string;
  hasSummary?: boolean;
  /**
   * Ignored unless hasSummary is set.
   */
  summaryData?: SummaryItem[];
};

/**
 * Halved to 2 when four in a row would make the letters too small.
 */
const TILES_PER_ROW = 4;
const TILE_PADDING = 3; // amounts are long

/** Stands above the first row of a list and scrolls with it: search box, warning and sums. */
export function TLDocumentListHeader({
  documentListItemStyle,
  hasSearchBar = false,
  searchBarPlaceholder,
  searchKey,
  onChangeSearchKey,
  onEndEditingSearchKey,
  onClearSearchKey,
  message,
  hasSummary = false,
  summaryData = [],
}: TLDocumentListHeaderProps) {
  const {colors} = useAppTheme();
  const tiles = hasSummary ? summaryData : [];
  // An empty message counts as none. Cards still need a margin above the first one; plain rows
  // start right at the top.
  if (!hasSearchBar && !message && !tiles.length) {
    return <View style={{height: documentListItemStyle === 'card' ? DEFAULT_MARGIN : 0}} />;
  }
  return (
    <View style={{gap: DEFAULT_MARGIN, padding: DEFAULT_MARGIN}}>
      {hasSearchBar && (
        <TLTextInput
          icon="search"
          returnKeyType="search"
          placeholder={searchBarPlaceholder}
          color={colorSchemeToColor('primary', 500)}
          value={searchKey}
          onChangeText={onChangeSearchKey}
          onEndEditing={onEndEditingSearchKey}
          onClearText={onClearSearchKey}
          style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}
        />
      )}
      {message ? <Warning message={message} /> : null}
      {tiles.length > 0 && <SummaryTiles tiles={tiles} />}
    </View>
  );
}

function Warning({message}: {message: string}) {
  const {colorScheme, fontSizes} = useAppTheme();
  const isDark = colorScheme === 'dark';
  const color = colorSchemeToColor('warning', isDark ? 900 : 500);
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        paddingHorizontal: DEFAULT_MARGIN,
        paddingVertical: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colorSchemeToColor('warning', isDark ? 500 : 100),
      }}
    >
      <InformationIcon size={fontSizes.md} color={color} />
      <Text style={{flex: 1, fontSize: fontSizes.sm, color}}>{message}</Text>
    </View>
  );
}

/** Tiles that would have to be smaller than this part of their size stand in twice as many rows. */
const SMALLEST = 0.75;

function SummaryTiles({tiles}: {tiles: SummaryItem[]}) {
  const {fontSizes} = useAppTheme();
  const {width, fontScale} = useWindowDimensions();
  // The width that a tile's text needs at full size: the wider of its two lines. The user's font
  // scale counts too, because the system enlarges the letters by it.
  const widthOf = ({value, label}: SummaryItem) =>
    fontScale * Math.max(getTextWidth(value) * fontSizes.lg, getTextWidth(label) * fontSizes.sm);
  const arrange = (columns: number) => {
    // Five tiles in four columns give ceil(5 / 4) = 2 rows, of 4 tiles and 1.
    const rows = Array.from({length: Math.ceil(tiles.length / columns)}, (_, row) =>
      tiles.slice(row * columns, (row + 1) * columns),
    );
    const scales = rows.map((row) => {
      // What is left for letters. A row of n tiles has a margin at both ends and n - 1 gaps, so n
      // + 1 margins, and each tile has its padding twice: 5 margins and 24 for four tiles. It must
      // follow the paddings and gaps of the views that are drawn.
      const room = width - DEFAULT_MARGIN - row.length * (DEFAULT_MARGIN + 2 * TILE_PADDING);
      return room / row.reduce((sum, tile) => sum + widthOf(tile), 0);
    });
    // The tightest row sets the scale for all, so that the tiles look alike. The 1 keeps letters
    // from growing where there is room to spare.
    return {rows, scale: Math.min(1, ...scales)};
  };
  const few = arrange(TILES_PER_ROW);
  // A scale of 0.8 keeps four in a row; 0.6 leads to two. The scale of the second try is taken as
  // it is, even if that is below SMALLEST too.
  const {rows, scale} = few.scale < SMALLEST ? arrange(TILES_PER_ROW / 2) : few;
  // The minimum widths are rounded down so that their sum can't exceed the row. Labels serve as
  // keys, so they must differ within a row.
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      {rows.map((row, i) => (
        <View key={i} style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
          {row.map((tile) => (
            <SummaryTile
              key={tile.label}
              {...tile}
              scale={scale}
              minWidth={Math.floor(widthOf(tile) * scale) + 2 * TILE_PADDING}
            />
          ))}
          {/* The last one alone gets half a row. */}
          {row.length === 1 && rows.length > 1 && <View style={{flex: 1, paddingHorizontal: TILE_PADDING}} />}
        </View>
      ))}
    </View>
  );
}

type SummaryTileProps = SummaryItem & {
  /** Of its letters, the same for all tiles. */
  scale: number;
  /** A long amount takes room from a short count beside it. */
  minWidth: number;
};

function SummaryTile({label, value, type, scale, minWidth}: SummaryTileProps) {
  const {colors, fontSizes} = useAppTheme();
  // Line height shrinks with the letters: size 20 at scale 0.8 gives 16 and 19.2.
  const sizes = (fontSize: number) => ({fontSize: fontSize * scale, lineHeight: fontSize * scale * 1.2});
  return (
    <View
      accessible
      style={{
        flex: 1,
        minWidth,
        alignItems: 'center',
        paddingVertical: DEFAULT_SPACE,
        paddingHorizontal: TILE_PADDING,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <FittingText
        style={{
          ...sizes(fontSizes.lg),
          fontWeight: 'bold',
          color: colorSchemeToColor(type === 'debt' ? 'danger' : 'primary', 500),
        }}
      >
        {value || '0'}
      </FittingText>
      <FittingText style={{...sizes(fontSizes.sm), color: colors.SecondaryLabelColor}}>{label}</FittingText>
    </View>
  );
}
