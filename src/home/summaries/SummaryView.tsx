import {ActivityIndicator, Pressable, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {RightIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The letters of figures side by side. */
export type SummaryLook = {label: {fontSize: number; numberOfLines: number}; valueSize: number};

type SummaryViewProps = {
  label: string;
  value: string;
  look: SummaryLook;
  isLoading: boolean;
  onPress: () => void;
};

/** A figure at the top of the home screen. A press opens what it is made of. */
export function SummaryView({label, value, look, isLoading, onPress}: SummaryViewProps) {
  const {colors, fontSizes} = useAppTheme();
  const color = colors.NavigationBarTintColor;
  return (
    <Pressable
      role="button"
      accessibilityLabel={isLoading ? label : `${label} ${value}`}
      aria-busy={isLoading}
      onPress={onPress}
      style={({pressed}) => ({
        flex: 1,
        justifyContent: 'flex-end', // the values stand at one height, whatever lines their labels take
        minHeight: TOUCH_TARGET,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE / 2}}>
        <FittingText
          numberOfLines={look.label.numberOfLines}
          style={{flexShrink: 1, fontSize: look.label.fontSize, color}}
        >
          {label}
        </FittingText>
        <RightIcon size={fontSizes.xs} color={color} />
      </View>
      <View>
        {/* It keeps the height while the new figure is on its way. */}
        <FittingText
          style={{fontSize: look.valueSize, fontWeight: 'bold', color, opacity: isLoading ? 0 : 1}}
        >
          {value}
        </FittingText>
        {isLoading && (
          <ActivityIndicator
            size="small"
            color={color}
            style={{position: 'absolute', top: 0, bottom: 0, left: 0}}
          />
        )}
      </View>
    </Pressable>
  );
}
