import {
  ActivityIndicator,
  Pressable,
  Text,
  useWindowDimensions,
  View,
  type PressableProps,
} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import {AddIcon, EditIcon} from './icons/AppIcons';
import {colorSchemeToColor} from './theme/colorSchemeToColor';
import {useAppTheme} from './theme/useAppTheme';

type TLModuleButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'style'> & {
  /** A module's code, "edit" or "add". Without one the place stays blank. */
  iconKey?: string;
  title?: string;
  width: number;
  /** With a large system font the button grows. */
  height: number;
  marginHorizontal?: number;
  marginVertical?: number;
  fontSize?: number;
  isRoundIcon?: boolean;
  iconBorderRadius?: number;
  isLoading?: boolean;
  badgeValue?: number;
  /** Of the title. */
  numberOfLines?: number;
};

const LINE_HEIGHT = 1.2;
const SMALLEST_ICON = 24;
const BADGE_HEIGHT = 28;

/** A function module in a grid: its icon, its name and, say, how many documents wait there. */
export function TLModuleButton({
  iconKey,
  title,
  width,
  height,
  marginHorizontal,
  marginVertical,
  fontSize,
  isRoundIcon,
  iconBorderRadius = BORDER_RADIUS_SM,
  isLoading = false,
  badgeValue,
  numberOfLines = 2,
  ...pressable
}: TLModuleButtonProps) {
  const {colors, fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const titleSize = fontSize ?? fontSizes.xs;
  const lineHeight = titleSize * LINE_HEIGHT; // the platform scales it
  const roomForIcon = height - 2 * lineHeight * fontScale;
  const iconSize = Math.max(SMALLEST_ICON, Math.floor(Math.min(width, 0.8 * roomForIcon)));
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      {...pressable}
      disabled={isLoading || !pressable.onPress}
      style={({pressed}) => ({
        width,
        minHeight: height,
        marginHorizontal,
        marginVertical,
        alignItems: 'center',
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <ButtonIcon
        iconKey={iconKey}
        size={iconSize}
        borderRadius={isRoundIcon ? iconSize / 2 : iconBorderRadius}
      />
      {title ? (
        <Text
          numberOfLines={numberOfLines}
          style={{
            marginTop: DEFAULT_SPACE,
            paddingHorizontal: 2,
            textAlign: 'center',
            fontSize: titleSize,
            lineHeight,
            color: colors.SecondaryLabelColor,
          }}
        >
          {title}
        </Text>
      ) : null}
      {isLoading ? (
        <ActivityIndicator size="small" color={colorSchemeToColor('primary', 500)} style={corner} />
      ) : badgeValue ? (
        <View
          style={[
            corner,
            {
              paddingHorizontal: DEFAULT_SPACE,
              borderRadius: BADGE_HEIGHT / 2,
              backgroundColor: colorSchemeToColor('danger'),
            },
          ]}
        >
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={1.5} // the pill doesn't grow
            style={{fontWeight: 'bold', fontSize: fontSizes.sm, color: 'white'}}
          >
            {badgeValue > 1000 ? '999+' : badgeValue}
          </Text>
        </View>
      ) : null}
    </Pressable>
  );
}

const corner = {
  position: 'absolute',
  top: 0,
  right: 0,
  minWidth: BADGE_HEIGHT,
  height: BADGE_HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

function ButtonIcon({iconKey, size, borderRadius}: {iconKey?: string; size: number; borderRadius: number}) {
  const {colors, fontSizes} = useAppTheme();
  if (!iconKey) return <View style={{width: size, height: size}} />;
  if (iconKey !== 'edit' && iconKey !== 'add')
    return <TLModuleIcon moduleCode={iconKey} width={size} borderRadius={borderRadius} />;
  const Icon = iconKey === 'edit' ? EditIcon : AddIcon;
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.QuaternarySystemFillColor,
      }}
    >
      <Icon size={fontSizes.lg} color={colors.SecondaryLabelColor} />
    </View>
  );
}
