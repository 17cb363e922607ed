import {View, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {LowPressable} from '../buttons/LowPressable';
import {FittingText} from '../FittingText';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';

export type SegmentedControlProps = {
  values: readonly string[];
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  /** Without a size the control takes the one that its parent gives it. */
  width?: number;
  height?: number;
  fontSize?: number;
  /** The segment with this text has another colour when it is selected. */
  specialValue?: string;
  specialValueActiveTabColor?: string;
  bgColor?: string;
  activeTabColor?: string;
  textColor?: string;
  activeTextColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  borderWidth?: number;
  borderColor?: string;
  borderRadius?: number;
};

type TLSegmentedControl2Props = SegmentedControlProps & {
  /** An index without a segment selects none. */
  selectedIndex?: number;
  /** The most segments on one line; all of them, unless given. */
  columns?: number;
  /** The most lines that a text may take. */
  textLines?: number;
  editable?: boolean;
  onPress: (text: string) => void;
};

const LOWEST_HEIGHT = 32;

/** A choice among a few short texts. The caller holds the selection; `TLSegmentedControl` holds its own. */
export function TLSegmentedControl2({
  values,
  accessibilityLabel,
  selectedIndex,
  columns = values.length,
  textLines = 1,
  editable = true,
  width,
  height,
  fontSize = 12,
  specialValue,
  containerStyle,
  borderWidth = 0.5,
  borderRadius = 6,
  onPress,
  ...given
}: TLSegmentedControl2Props) {
  const {colors} = useAppTheme();
  const borderColor = given.borderColor || colors.SeparatorColor;
  const isOneLine = columns >= values.length;
  const lastLine = Math.floor((values.length - 1) / columns) * columns;

  /** The colours of a segment's background and text. */
  const colorsOf = (text: string, isSelected: boolean) => {
    if (!isSelected) return [undefined, given.textColor || colors.SecondaryLabelColor];
    if (text !== specialValue)
      return [given.activeTabColor || colorSchemeToColor('primary'), given.activeTextColor || 'white'];
    // White can't be read on the pale grey that the special segment has by default.
    const {specialValueActiveTabColor: special} = given;
    return [
      special || colors.SystemFillColor,
      given.activeTextColor || (special ? 'white' : colors.LabelColor),
    ];
  };
  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[
        containerStyle,
        {
          flexDirection: 'row',
          flexWrap: isOneLine ? 'nowrap' : 'wrap',
          width,
          height,
          minHeight: height === undefined ? LOWEST_HEIGHT : undefined,
          borderWidth,
          borderColor,
          borderRadius,
          backgroundColor: given.bgColor || colors.QuaternarySystemFillColor,
          opacity: editable ? 1 : 0.5,
        },
      ]}
    >
      {values.map((text, index) => {
        const isLast = index === values.length - 1;
        const isLineEnd = isLast || index % columns === columns - 1;
        const isSelected = index === selectedIndex;
        const [backgroundColor, color] = colorsOf(text, isSelected);
        return (
          <LowPressable
            height={isOneLine ? (height ?? LOWEST_HEIGHT) : TOUCH_TARGET}
            beside={0}
            key={index}
            role="radio"
            aria-checked={isSelected}
            disabled={!editable}
            accessibilityHint={accessibilityLabel}
            onPress={() => onPress(text)}
            style={({pressed}) => ({
              flexGrow: 1,
              flexShrink: 1,
              flexBasis: isOneLine ? 0 : `${99 / columns}%`, // a full 100 % could break the line when rounded
              minWidth: 0,
              minHeight: isOneLine ? undefined : TOUCH_TARGET,
              justifyContent: 'center',
              paddingHorizontal: DEFAULT_SPACE / 2,
              borderTopWidth: index < columns ? 0 : borderWidth,
              borderRightWidth: isLineEnd ? 0 : borderWidth,
              borderColor,
              borderTopLeftRadius: index === 0 ? borderRadius : 0,
              borderBottomLeftRadius: index === lastLine ? borderRadius : 0,
              borderTopRightRadius: isLineEnd && index < columns ? borderRadius : 0,
              borderBottomRightRadius: isLast ? borderRadius : 0,
              backgroundColor,
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <FittingText
              numberOfLines={textLines}
              minimumFontScale={0.2}
              maxFontSizeMultiplier={height && Math.max(1, height / textLines / fontSize / 1.3)} // or a low bar would cut it
              style={{textAlign: 'center', fontSize, color}}
            >
              {text}
            </FittingText>
          </LowPressable>
        );
      })}
    </View>
  );
}
