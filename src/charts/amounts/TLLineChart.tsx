import {Circle, Polyline} from 'react-native-svg';
import {StringUtils} from '@/core/util/StringUtils';
import {AmountAxes} from './AmountAxes';

export type LineChartSeries = {name: string; color: string; data: {x: string; y: number}[]};

/** The first and the last name below a line, and every second or fifth between: more don't fit, nor close to the last. */
function isNamed(index: number, count: number) {
  const step = count > 12 ? 5 : 2;
  const last = count - 1;
  return index === 0 || index === last || (index % step === 0 && last - index > step / 2);
}

/** Sums of money over time, one line for each series. */
export function TLLineChart({lineCharts, ratio}: {lineCharts: LineChartSeries[]; ratio: number}) {
  const series = lineCharts.filter(({data}) => data.length > 0);
  const points = series[0]?.data ?? [];
  const describe = ({name, data}: LineChartSeries) =>
    `${name}: ${data.map(({x, y}) => `${x} ${StringUtils.readableAmount(y, 1)}`).join(', ')}`;
  return (
    <AmountAxes
      ratio={ratio}
      amounts={series.flatMap(({data}) => data.map(({y}) => y))}
      categories={points.map(({x}, index) => (isNamed(index, points.length) ? x : ''))}
      description={series.map(describe).join('. ')}
    >
      {({x, y}) =>
        series.map(({name, color, data}) =>
          data.length === 1 ? (
            // A line needs two ends.
            <Circle key={name} cx={x(0)} cy={y(data[0]!.y)} r={4} fill={color} />
          ) : (
            <Polyline
              key={name}
              points={data.map((point, index) => `${x(index)},${y(point.y)}`).join(' ')}
              stroke={color}
              strokeWidth={2}
              fill="none"
            />
          ),
        )
      }
    </AmountAxes>
  );
}
