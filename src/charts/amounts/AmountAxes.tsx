import type {ReactNode} from 'react';
import {Platform, useWindowDimensions, View} from 'react-native';
import Svg, {Line, Text} from 'react-native-svg';
import {MAX_CONTENT_WIDTH} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const LEFT = 60; // enough for most amounts
const RIGHT = 20;
const TOP = 24; // the highest bar has its amount above it
const BOTTOM = 24;
const TICKS = 4;

/** Browsers write what is drawn in a font with serifs. */
export const chartFont = Platform.select({web: {fontFamily: 'sans-serif'}});

/** Where the drawing puts things. Categories stand side by side in slots of one width. */
export type Scale = {x: (index: number) => number; y: (amount: number) => number; slot: number};

type AmountAxesProps = {
  /** The part of the width that the chart is high. */
  ratio: number;
  /** All that must fit between the lowest and the highest line, besides 0. */
  amounts: number[];
  /** What stands below each slot. An empty text leaves it bare. */
  categories: string[];
  /** What a screen reader says of the drawing. */
  description: string;
  children: (scale: Scale) => ReactNode;
};

export function useChartSize(ratio: number) {
  const width = Math.min(useWindowDimensions().width, MAX_CONTENT_WIDTH);
  return {width, height: Math.round(width * ratio)};
}

/** Lines for round amounts and the names of what is drawn over them: bars or lines. */
export function AmountAxes({ratio, amounts, categories, description, children}: AmountAxesProps) {
  const {colors, fontSizes} = useAppTheme();
  const {width, height} = useChartSize(ratio);
  const ticks = getTicks(amounts);
  const [lowest = 0, highest = 1] = [ticks[0], ticks.at(-1)];
  const names = amounts.length ? ticks.map((tick) => StringUtils.readableAmount(tick, 1) ?? '') : [];
  // A minus sign that is cut off would turn a loss into a gain.
  const left = Math.max(LEFT, ...names.map(({length}) => 12 + length * fontSizes.xs * 0.6));
  const slot = (width - left - RIGHT) / (categories.length || 1);
  const scale: Scale = {
    slot,
    x: (index) => left + (index + 0.5) * slot,
    y: (amount) => TOP + ((highest - amount) / (highest - lowest)) * (height - TOP - BOTTOM),
  };
  const text = {...chartFont, fontSize: fontSizes.xs, fill: colors.SecondaryLabelColor};
  return (
    <View accessible role="img" aria-label={description} style={{alignSelf: 'center'}}>
      <Svg width={width} height={height}>
        {ticks.map((tick) => (
          <Line
            key={tick}
            x1={left}
            x2={width - RIGHT}
            y1={scale.y(tick)}
            y2={scale.y(tick)}
            stroke={tick === 0 ? colors.PlaceholderTextColor : colors.SeparatorColor}
          />
        ))}
        {names.map((name, index) => (
          <Text key={index} {...text} x={left - 6} y={scale.y(ticks[index] ?? 0) + 4} textAnchor="end">
            {name}
          </Text>
        ))}
        {categories.map((category, index) =>
          category ? (
            <Text key={index} {...text} x={scale.x(index)} y={height - 6} textAnchor="middle">
              {category}
            </Text>
          ) : null,
        )}
        {children(scale)}
      </Svg>
    </View>
  );
}

/** Round amounts from below the lowest to above the highest: 0, 2,000, 4,000 and so on. */
export function getTicks(amounts: number[]) {
  const [lowest, highest] = [Math.min(0, ...amounts), Math.max(0, ...amounts)];
  const rough = (highest - lowest) / TICKS || 1;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * ([1, 2, 2.5, 5].find((factor) => factor * power >= rough) ?? 10);
  const first = Math.floor(lowest / step);
  const last = Math.max(Math.ceil(highest / step), first + 1);
  return Array.from({length: last - first + 1}, (_, index) => (first + index) * step);
}
