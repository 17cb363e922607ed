import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {CameraIcon} from '@/ui/icons/AppIcons';
import {colorSchemes} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const variants = {Solid: TLButtonSolid, Subtle: TLButtonSubtle, Outline: TLButtonOutline};
const sizes = ['xs', 'sm', 'md', 'lg', 'xl'] as const;
const press = () => {};

export function ButtonsSection() {
  const {colors} = useAppTheme();
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      {Object.entries(variants).map(([name, Button]) => (
        <View key={name} style={{gap: DEFAULT_SPACE}}>
          <Text style={{color: colors.SecondaryLabelColor}}>{name}</Text>
          <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_SPACE}}>
            {colorSchemes.map((scheme) => (
              <Button key={scheme} size="sm" colorScheme={scheme} title={scheme} onPress={press} />
            ))}
          </View>
          <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DEFAULT_SPACE}}>
            {sizes.map((size) => (
              <Button key={size} size={size} title={`保存 ${size}`} onPress={press} />
            ))}
          </View>
          <View style={{flexDirection: 'row', gap: DEFAULT_SPACE}}>
            <Button disabled title="Disabled" onPress={press} />
            <Button
              title="Save this installation order and continue with the next one"
              containerStyle={{flex: 1}}
              onPress={press}
            />
          </View>
        </View>
      ))}
      <TLButtonSubtle accessibilityLabel="Take a photo" onPress={press}>
        <CameraIcon size={20} color={colors.LabelColor} />
      </TLButtonSubtle>
    </View>
  );
}
