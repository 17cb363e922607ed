import {Fragment} from 'react';
import {Rect, Text} from 'react-native-svg';
import {StringUtils} from '@/core/util/StringUtils';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {AmountAxes, chartFont} from './AmountAxes';

/** One amount, or several on top of each other. */
export type Bar = {category: string; parts: {amount: number; color: string}[]};

const BAR_WIDTH = 48;

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/** Bars of money, each with its sum at its end. */
export function TLBarChart({bars, ratio}: {bars: Bar[]; ratio: number}) {
  const {colors, fontSizes} = useAppTheme();
  // What is above 0 piles up, what is below piles down.
  const piles = bars.map(({parts}) => {
    const ends = {up: 0, down: 0};
    const placed = parts.map(({amount, color}) => {
      const side = amount < 0 ? 'down' : 'up';
      const from = ends[side];
      ends[side] += amount;
      return {color, from, to: ends[side]};
    });
    return {...ends, placed, total: sumOf(parts.map(({amount}) => amount))};
  });
  const toText = (amount: number) => StringUtils.shortAmount(amount, 0) ?? '';
  return (
    <AmountAxes
      ratio={ratio}
      amounts={piles.flatMap(({up, down}) => [up, down])}
      categories={bars.map(({category}) => category)}
      description={bars.map(({category}, i) => `${category} ${toText(piles[i]!.total)}`).join(', ')}
    >
      {({x, y}) =>
        piles.map(({placed, up, down, total}, i) => (
          <Fragment key={i}>
            {placed.map(({color, from, to}, part) => (
              <Rect
                key={part}
                x={x(i) - BAR_WIDTH / 2}
                width={BAR_WIDTH}
                y={Math.min(y(from), y(to))}
                height={Math.abs(y(from) - y(to))}
                fill={color}
              />
            ))}
            <Text
              {...chartFont}
              x={x(i)}
              y={total < 0 ? y(down) + 14 : y(up) - 6}
              textAnchor="middle"
              fontSize={fontSizes.xs}
              fill={colors.LabelColor}
            >
              {toText(total)}
            </Text>
          </Fragment>
        ))
      }
    </AmountAxes>
  );
}
