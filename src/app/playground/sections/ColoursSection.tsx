import {Text, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {baseColor, type ColorScale} from '@/ui/theme/baseColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The colours of the current scheme by what they are for, then the palette. */
export function ColoursSection() {
  const {base: _, PrimaryColor, ...colors} = useAppTheme().colors;
  return (
    <View style={{gap: DEFAULT_SPACE}}>
      {Object.entries(colors).map(([name, color]) => (
        <Sample key={name} name={name} colors={[color]} />
      ))}
      {Object.entries<ColorScale>({PrimaryColor, ...baseColor}).map(([name, scale]) => (
        <Sample key={name} name={name} colors={Object.values(scale)} />
      ))}
    </View>
  );
}

function Sample({name, colors}: {name: string; colors: string[]}) {
  const theme = useAppTheme();
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
      <Text style={{flex: 1, fontSize: theme.fontSizes.xs, color: theme.colors.LabelColor}}>{name}</Text>
      <View
        style={{
          flexDirection: 'row',
          width: 120,
          height: 24,
          borderRadius: BORDER_RADIUS_SM,
          borderWidth: 1,
          borderColor: theme.colors.PlaceholderTextColor,
          overflow: 'hidden',
        }}
      >
        {colors.map((color) => (
          <View key={color} style={{flex: 1, backgroundColor: color}} />
        ))}
      </View>
    </View>
  );
}
