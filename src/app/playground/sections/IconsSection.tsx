import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import * as AppIcons from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export function IconsSection() {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', rowGap: DEFAULT_MARGIN}}>
      {Object.entries(AppIcons).map(([name, Icon]) => (
        <View key={name} style={{width: '33%', alignItems: 'center', gap: DEFAULT_SPACE}}>
          <Icon size={fontSizes['2xl']} color={colors.LabelColor} />
          <Text style={{fontSize: fontSizes['2xs'], textAlign: 'center', color: colors.SecondaryLabelColor}}>
            {name.replace(/Icon$/, '')}
          </Text>
        </View>
      ))}
    </View>
  );
}
