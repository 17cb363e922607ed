import type {ReactNode} from 'react';
import {ActivityIndicator, View} from 'react-native';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useChartSize} from './AmountAxes';

type ChartPlaceProps = {ratio: number; isLoading: boolean; children: ReactNode};

/** Keeps the height of a chart while new figures load. Those of other days are not shown meanwhile. */
export function ChartPlace({ratio, isLoading, children}: ChartPlaceProps) {
  const {height} = useChartSize(ratio);
  return (
    <View style={{height, justifyContent: 'center'}}>
      {isLoading ? <ActivityIndicator color={colorSchemeToColor('primary', 500)} /> : children}
    </View>
  );
}
