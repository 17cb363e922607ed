import {memo, type ComponentType, type ReactNode} from 'react';
import {Pressable, Text, View, type PressableProps, type TextProps} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {
  CheckCircleIcon,
  CheckCircleOIcon,
  DownIcon,
  MinusCircleIcon,
  PlusCircleIcon,
  RightIcon,
  UpIcon,
} from '../icons/AppIcons';
import type {IconProps} from '../icons/createIcon';
import {TLSeparatorLine} from '../lines/TLSeparatorLine';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {getLinesOf} from '../textWidths';
import type {AppTheme} from '../theme/themeColors';
import {useAppTheme} from '../theme/useAppTheme';

export const DEFAULT_OPTION_ITEM_HEIGHT = 48;
export const DEFAULT_OPTION_ITEM_ICON_CONTAINER_WIDTH = DEFAULT_OPTION_ITEM_HEIGHT - 2 * DEFAULT_SPACE;
export const DEFAULT_OPTION_ITEM_ICON_CONTAINER_HEIGHT = DEFAULT_OPTION_ITEM_ICON_CONTAINER_WIDTH;

type Shown = {
  title?: string;
  desc?: string;
  bgColor?: string;
  disabled?: boolean;
  titleFontSize?: number;
  descFontSize?: number;
  /** These replace the limits of four lines for the title and one for the description. */
  titleProps?: TextProps;
  descProps?: TextProps;
  /** Never shown: a change of it brings new handlers into force. */
  extraData?: unknown;
  marginLeft?: number;
  separatorLineColor?: string;
  leftIcon?: () => ReactNode;
  rightIcon?: () => ReactNode;
};

type TLOptionItemProps = Shown & Omit<PressableProps, keyof Shown | 'children' | 'style'>;

const shownProps: readonly (keyof Shown)[] = [
  'title',
  'desc',
  'bgColor',
  'disabled',
  'titleFontSize',
  'descFontSize',
  'titleProps',
  'descProps',
  'extraData',
  'marginLeft',
  'separatorLineColor',
  'leftIcon',
  'rightIcon',
];

/**
 * A row of settings pages, menus and pickers. New handlers alone don't draw it again: it keeps the old ones. Where
 * they depend on a state, pass that state as `extraData`.
 */
export const TLOptionItem = memo(OptionItem, (previous, next) =>
  shownProps.every((name) => Object.is(previous[name], next[name])),
);

function OptionItem({
  title,
  desc,
  bgColor,
  disabled = false,
  titleFontSize,
  descFontSize,
  titleProps = {numberOfLines: getLinesOf(4)},
  descProps = {numberOfLines: getLinesOf(1)},
  marginLeft,
  separatorLineColor,
  leftIcon,
  rightIcon,
  ...pressable
}: TLOptionItemProps) {
  const {colors, fontSizes} = useAppTheme();
  const canPress = Boolean(pressable.onPress || pressable.onLongPress);
  const isChecked = checks.get(rightIcon) ?? checks.get(leftIcon);
  return (
    <Pressable
      role={isChecked === undefined ? (canPress ? 'button' : undefined) : 'checkbox'}
      aria-checked={isChecked}
      tabIndex={canPress ? 0 : -1}
      {...pressable}
      disabled={disabled}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        minHeight: DEFAULT_OPTION_ITEM_HEIGHT,
        marginLeft,
        paddingHorizontal: DEFAULT_MARGIN,
        paddingVertical: DEFAULT_SPACE,
        backgroundColor: bgColor || colors.SecondaryGroupedBackgroundColor,
        opacity: disabled || (pressed && canPress) ? 0.5 : 1,
      })}
    >
      {leftIcon && <View style={[glyphBox, {marginRight: DEFAULT_SPACE}]}>{leftIcon()}</View>}
      <Text
        {...titleProps}
        style={[
          {flex: 1, fontSize: titleFontSize ?? fontSizes.md, color: colors.LabelColor},
          titleProps.style,
        ]}
      >
        {title}
      </Text>
      {desc ? (
        <Text
          {...descProps}
          style={[
            {
              maxWidth: '40%', // a short one leaves the room to the title
              marginLeft: DEFAULT_MARGIN,
              textAlign: 'right',
              fontSize: descFontSize ?? fontSizes.sm,
              color: colors.SecondaryLabelColor,
            },
            descProps.style,
          ]}
        >
          {desc}
        </Text>
      ) : null}
      {rightIcon && <View style={[glyphBox, {marginLeft: DEFAULT_SPACE}]}>{rightIcon()}</View>}
      <TLSeparatorLine
        color={separatorLineColor}
        left={DEFAULT_MARGIN + (leftIcon ? glyphBox.width + DEFAULT_SPACE : 0)}
      />
    </Pressable>
  );
}

const glyphBox = {
  width: DEFAULT_OPTION_ITEM_ICON_CONTAINER_WIDTH,
  height: DEFAULT_OPTION_ITEM_ICON_CONTAINER_HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

type Glyph = {
  Icon: ComponentType<IconProps>;
  size: keyof AppTheme['fontSizes'];
  color?: 'success' | 'danger';
};

function StockGlyph({Icon, size, color}: Glyph) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Icon
      size={fontSizes[size]}
      // The shades that the dark scheme would choose can hardly be seen on a dark row.
      color={color ? colorSchemeToColor(color, 500) : colors.PlaceholderTextColor}
    />
  );
}

/** The glyphs for `leftIcon` and `rightIcon`. The row calls them, so they use no hooks themselves. */
export const TLOptionItemRightIcon = () => <StockGlyph Icon={RightIcon} size="sm" />;
export const TLOptionItemDownIcon = () => <StockGlyph Icon={DownIcon} size="sm" />;
export const TLOptionItemUpIcon = () => <StockGlyph Icon={UpIcon} size="sm" />;
export const TLOptionItemPlusIcon = () => <StockGlyph Icon={PlusCircleIcon} size="xl" color="success" />;
export const TLOptionItemMinusIcon = () => <StockGlyph Icon={MinusCircleIcon} size="xl" color="danger" />;
export const TLOptionItemSelectedIcon = () => <StockGlyph Icon={CheckCircleIcon} size="xl" color="success" />;
export const TLOptionItemUnselectedIcon = () => <StockGlyph Icon={CheckCircleOIcon} size="xl" />;
/** Keeps the room, so that rows with and without a check mark line up. */
export const TLOptionItemEmptyIcon = () => null;

/** What a screen reader is told of a row with one of these glyphs. */
const checks = new Map<(() => ReactNode) | undefined, boolean>([
  [TLOptionItemSelectedIcon, true],
  [TLOptionItemUnselectedIcon, false],
  [TLOptionItemEmptyIcon, false],
]);
