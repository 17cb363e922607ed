import {ActivityIndicator, Pressable, Text, useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {
  AlarmLightIcon,
  CalendarClockIcon,
  CheckIcon,
  ClockIcon,
  CoffeeIcon,
  CoinsIcon,
  GearIcon,
  ListIcon,
} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {getLinesOf, READABLE, useCommonFontSize} from '@/ui/textWidths';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useTileWidth} from '../TileGrid';

const icons = {
  alarm: AlarmLightIcon,
  clock: ClockIcon,
  gear: GearIcon,
  coffee: CoffeeIcon,
  list: ListIcon,
  check: CheckIcon,
  calendar: CalendarClockIcon,
  coins: CoinsIcon,
};

export type TileLook = {label: string; icon?: keyof typeof icons; colorScheme?: ColorScheme};

type TLChartSummaryItemProps = TileLook & {
  value: string;
  labelSize: number;
  isLoading: boolean;
  onPress?: () => void;
};

const LABEL_LINES = 3;

/** One letter size for the labels of a board, at which their words stay whole. A very long one is cut, not tiny. */
export function useLabelSize(labels: string[]) {
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const width = useTileWidth() - 2 * DEFAULT_SPACE;
  const fitting = useCommonFontSize(labels, {width, lines: LABEL_LINES, fontSize: fontSizes.sm});
  return Math.max(fitting, READABLE / fontScale);
}

/** A coloured tile with one count, as wide as its place. A press opens what was counted. */
export function TLChartSummaryItem({
  label,
  icon,
  colorScheme = 'primary',
  value,
  labelSize,
  isLoading,
  onPress,
}: TLChartSummaryItemProps) {
  const {colors, colorScheme: screen, fontSizes} = useAppTheme();
  const isDark = screen === 'dark';
  const Icon = icon && icons[icon];
  return (
    <Pressable
      role={onPress && 'button'}
      accessibilityLabel={isLoading ? label : `${label} ${value}`}
      aria-busy={isLoading}
      disabled={!onPress}
      onPress={onPress}
      style={({pressed}) => ({
        flexGrow: 1, // as high as its neighbours
        alignItems: 'center',
        paddingVertical: DEFAULT_MARGIN,
        paddingHorizontal: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        overflow: 'hidden',
        backgroundColor: isDark ? colors.GroupedBackgroundColor : colorSchemeToColor(colorScheme, 100),
        opacity: pressed ? 0.5 : 1,
      })}
    >
      {Icon && (
        <View style={{position: 'absolute', right: 0, bottom: 0}}>
          <Icon
            size={fontSizes['5xl']}
            color={isDark ? colors.SecondaryGroupedBackgroundColor : colorSchemeToColor(colorScheme, 200)}
          />
        </View>
      )}
      <View style={{maxWidth: '100%'}}>
        {/* It keeps the height while the new count is on its way. */}
        <FittingText
          style={{
            fontSize: fontSizes.xl,
            fontWeight: '900',
            color: colors.LabelColor,
            opacity: isLoading ? 0 : 1,
          }}
        >
          {value}
        </FittingText>
        {isLoading && (
          <ActivityIndicator
            size="small"
            color={colorSchemeToColor('primary', 500)}
            style={{position: 'absolute', top: 0, bottom: 0, left: 0, right: 0}}
          />
        )}
      </View>
      <Text
        numberOfLines={getLinesOf(LABEL_LINES)}
        style={{textAlign: 'center', fontSize: labelSize, color: colors.SecondaryLabelColor}}
      >
        {label}
      </Text>
    </Pressable>
  );
}
