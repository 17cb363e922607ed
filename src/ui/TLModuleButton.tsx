import {ActivityIndicator, Pressable, Text, View, type PressableProps} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import {AddIcon, EditIcon} from './icons/AppIcons';
import {colorSchemeToColor} from './theme/colorSchemeToColor';
import {useAppTheme} from './theme/useAppTheme';
import {useCommonFontSize, withBreaks} from './textWidths';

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
};

const LINE_HEIGHT = 1.2;
const BADGE_HEIGHT = 28;
/** In English some names differ only in their end: "Installation Overdue", "Installation Near Overdue". */
const TITLE_LINES = 3;

/** The letter size at which the titles of buttons side by side keep their words whole. Each has a place this wide. */
export function useModuleTitleSize(titles: string[], placeWidth: number) {
  const {fontSizes} = useAppTheme();
  return useCommonFontSize(titles.map(withBreaks), {
    width: placeWidth - 2 * DEFAULT_SPACE,
    lines: TITLE_LINES,
    fontSize: fontSizes.xs,
  });
}

/** A function module in a grid: its icon, its name and, say, how many documents wait there. */
export function TLModuleButton({
  iconKey,
  title,
  width,
  height,
  marginHorizontal = 0,
  marginVertical,
  fontSize,
  isRoundIcon,
  iconBorderRadius = BORDER_RADIUS_SM,
  isLoading = false,
  badgeValue,
  ...pressable
}: TLModuleButtonProps) {
  const {colors, fontSizes} = useAppTheme();
  const titleSize = fontSize ?? fontSizes.xs;
  const lineHeight = titleSize * LINE_HEIGHT; // the platform scales it
  const roomForIcon = height - 2 * fontSizes.xs * LINE_HEIGHT; // the same in a row, whatever the titles
  const iconSize = Math.floor(Math.min(width, 0.8 * roomForIcon));
  // At the icon, which on a tablet stands far from the button's corner.
  const corner = {
    ...badgePlace,
    right: Math.max(0, (width - iconSize) / 2 - BADGE_HEIGHT + DEFAULT_SPACE),
  };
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
          numberOfLines={TITLE_LINES}
          style={{
            marginTop: DEFAULT_SPACE,
            paddingHorizontal: Math.max(0, DEFAULT_SPACE - marginHorizontal),
            textAlign: 'center',
            fontSize: titleSize,
            lineHeight,
            color: colors.SecondaryLabelColor,
          }}
        >
          {withBreaks(title)}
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

const badgePlace = {
  position: 'absolute',
  top: 0,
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
