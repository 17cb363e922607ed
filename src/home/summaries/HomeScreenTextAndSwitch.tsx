import {ActivityIndicator, Pressable, Text} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {SwapIcon} from '@/ui/icons/AppIcons';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type HomeScreenTextAndSwitchProps = {
  value: string;
  onPress: () => void;
  isLoading?: boolean;
  marginTop?: number;
};

/** Says what the home screen covers; a press changes it. */
export function HomeScreenTextAndSwitch({
  value,
  onPress,
  isLoading = false,
  marginTop = DEFAULT_SPACE,
}: HomeScreenTextAndSwitchProps) {
  const {colors, fontSizes} = useAppTheme();
  const [size, color] = [fontSizes.sm, colors.NavigationBarTintColor];
  return (
    <Pressable
      role="button"
      disabled={isLoading}
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        marginTop: marginTop - DEFAULT_SPACE, // it looks lower
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Text numberOfLines={getLinesOf(1)} style={{flexShrink: 1, fontSize: size, color}}>
        {value}
      </Text>
      {isLoading ? <ActivityIndicator size={size} color={color} /> : <SwapIcon size={size} color={color} />}
    </Pressable>
  );
}
