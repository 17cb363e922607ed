import {useState} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {DEFAULT_MARGIN, DEFAULT_SPACE, MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {PieChartItem} from './pieItems';

type DisplayMode = 'oneLine' | 'twoLine';

/** Readable on a light and on a dark background, and unlike their neighbours. */
const sliceColors = [
  '#3b82f6',
  '#f97316',
  '#22c55e',
  '#a855f7',
  '#eab308',
  '#14b8a6',
  '#ef4444',
  '#6366f1',
  '#84cc16',
  '#ec4899',
  '#92623a',
  '#94a3b8',
  '#0e7490',
  '#be123c',
  '#15803d',
  '#fda4af',
];
const colorOf = (index: number) => sliceColors[index % sliceColors.length]!;

const getDisplayMode = (items: PieChartItem[]): DisplayMode => (items.length > 5 ? 'oneLine' : 'twoLine');

/** How a sum divides: a pie, and beside it what each slice stands for. */
export function TLPieChart({data = [], isLoading}: {data?: PieChartItem[]; isLoading: boolean}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const size = Math.round(Math.min(useWindowDimensions().width, MAX_CONTENT_WIDTH) * 0.42);
  const [chosen, setChosen] = useState<{data: PieChartItem[]; mode: DisplayMode}>();
  const mode = chosen?.data === data ? chosen.mode : getDisplayMode(data); // other figures begin anew
  const items = isLoading ? [] : data;
  return (
    <View style={{paddingHorizontal: DEFAULT_MARGIN}}>
      <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_MARGIN}}>
        <View style={{width: size, height: size, alignItems: 'center', justifyContent: 'center'}}>
          <Slices
            values={items.map(({value}) => value)}
            size={size}
            emptyColor={colors.GroupedBackgroundColor}
          />
          {items.length === 0 && (
            <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
              {t(isLoading ? 'pie_chart.loading' : 'pie_chart.no_data')}
            </Text>
          )}
        </View>
        <View style={{flex: 1, gap: DEFAULT_SPACE}}>
          {items.map(({oneLineLabel, twoLineLabel}, index) => (
            <View key={index} style={{flexDirection: 'row', gap: DEFAULT_SPACE}}>
              <View
                style={{
                  width: 10,
                  height: 10,
                  marginTop: 3,
                  borderRadius: 2,
                  backgroundColor: colorOf(index),
                }}
              />
              <Text style={{flex: 1, fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
                {mode === 'oneLine' ? oneLineLabel : twoLineLabel}
              </Text>
            </View>
          ))}
        </View>
      </View>
      <TLButtonSubtle
        size="sm"
        colorScheme="muted"
        title={t(
          mode === 'oneLine' ? 'pie_chart.display_mode.show_more' : 'pie_chart.display_mode.show_less',
        )}
        containerStyle={{alignSelf: 'flex-end', marginVertical: DEFAULT_MARGIN}}
        onPress={() => setChosen({data, mode: mode === 'oneLine' ? 'twoLine' : 'oneLine'})}
      />
    </View>
  );
}

function Slices({values, size, emptyColor}: {values: number[]; size: number; emptyColor: string}) {
  const total = values.reduce((sum, value) => sum + value, 0);
  const ends = values.map(
    (_, index) => values.slice(0, index + 1).reduce((sum, value) => sum + value, 0) / total,
  );
  return (
    <Svg width={size} height={size} viewBox="-1 -1 2 2" style={{position: 'absolute'}}>
      {values.length === 0 && <Circle r={1} fill={emptyColor} />}
      {ends.map((end, index) => (
        <Path key={index} d={slicePath(ends[index - 1] ?? 0, end)} fill={colorOf(index)} />
      ))}
    </Svg>
  );
}

/**
 * The part of a circle between two parts of the way round, clockwise from the top. It has two arcs: one alone would be
 * nothing where it begins and ends at the same point, as that of the whole circle does.
 */
function slicePath(start: number, end: number) {
  const point = (part: number) => {
    const angle = 2 * Math.PI * part;
    return `${Math.sin(angle).toFixed(4)} ${(-Math.cos(angle)).toFixed(4)}`;
  };
  const arcTo = (part: number) => `A1 1 0 0 1 ${point(part)}`;
  return `M0 0 L${point(start)} ${arcTo((start + end) / 2)} ${arcTo(end)}Z`;
}
