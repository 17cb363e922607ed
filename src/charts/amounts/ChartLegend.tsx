import {Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What the colours of a chart stand for. */
export function ChartLegend({series}: {series: readonly {name: string; color: string}[]}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'center',
        gap: DEFAULT_MARGIN,
        margin: DEFAULT_MARGIN,
      }}
    >
      {series.map(({name, color}) => (
        <View key={name} style={{flexDirection: 'row', alignItems: 'center', gap: 4}}>
          <View style={{width: 20, height: 12, borderRadius: BORDER_RADIUS_SM / 2, backgroundColor: color}} />
          <Text style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>{name}</Text>
        </View>
      ))}
    </View>
  );
}
