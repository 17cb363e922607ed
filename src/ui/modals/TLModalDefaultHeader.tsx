import {Text, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLSeparatorLine} from '../lines/TLSeparatorLine';
import {useAppTheme} from '../theme/useAppTheme';

export function TLModalDefaultHeader({title}: {title?: string}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{padding: DEFAULT_MARGIN}}>
      <Text
        role="heading"
        numberOfLines={2}
        style={{fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
      >
        {title}
      </Text>
      <TLSeparatorLine />
    </View>
  );
}
