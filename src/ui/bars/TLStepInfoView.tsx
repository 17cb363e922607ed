import {useEffect, useRef, useState} from 'react';
import {
  Pressable,
  ScrollView,
  Text,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {ArrowLongRightIcon, CheckboxBlankCircleOIcon, CheckCircleIcon} from '../icons/AppIcons';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';

export type TLStepInfoViewProps = {
  /** What the steps are called. */
  steps: readonly string[];
  step?: string;
  /** Later steps to which a press leads as well: the user has been there, and what they did there still counts. */
  keptSteps?: readonly string[];
  isFinished?: boolean;
  fontSize?: number;
  inactiveColor?: string;
  activeColor?: string;
  currentStepColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onPressStep?: (step: string) => void;
};

/** The steps of a task in a row. A press leads back to a step that was reached; the current one moves to the middle. */
export function TLStepInfoView({
  steps,
  step,
  keptSteps = [],
  isFinished = false,
  containerStyle,
  onPressStep,
  ...given
}: TLStepInfoViewProps) {
  const {colors, fontSizes} = useAppTheme();
  const size = given.fontSize || fontSizes.md;
  const inactiveColor = given.inactiveColor || colors.SecondaryLabelColor;
  const activeColor = given.activeColor || colors.SecondaryLabelColor;
  const currentStepColor = given.currentStepColor || colorSchemeToColor('primary', 500);

  const row = useRef<ScrollView>(null);
  const places = useRef<LayoutRectangle[]>([]);
  const [width, setWidth] = useState(0);
  const current = steps.indexOf(step ?? '');
  useEffect(() => {
    // By then a new step has been drawn and measured.
    const timer = setTimeout(() => {
      const place = places.current[current];
      if (place && width) row.current?.scrollTo({x: place.x - (width - place.width) / 2});
    }, 300);
    return () => clearTimeout(timer);
  }, [current, width]);

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[{flexGrow: 0}, containerStyle]}
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: 'center',
        gap: DEFAULT_SPACE,
        paddingHorizontal: DEFAULT_MARGIN, // inside, so that many steps run to the edges of the screen
      }}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
    >
      {steps.map((label, index) => {
        const isCurrent = !isFinished && index === current;
        const isDone = isFinished || index < current || (!isCurrent && keptSteps.includes(label));
        const color = isCurrent ? currentStepColor : isDone ? activeColor : inactiveColor;
        const Mark = isDone ? CheckCircleIcon : CheckboxBlankCircleOIcon;
        return (
          <Pressable
            key={index}
            role="tab"
            aria-selected={isCurrent}
            disabled={isFinished || !(isDone || isCurrent)}
            onLayout={({nativeEvent}) => (places.current[index] = nativeEvent.layout)}
            onPress={() => onPressStep?.(label)}
            style={({pressed}) => ({
              flexDirection: 'row',
              alignItems: 'center',
              minHeight: TOUCH_TARGET,
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <Mark size={size} color={color} />
            <Text numberOfLines={1} style={{marginHorizontal: DEFAULT_SPACE, fontSize: size, color}}>
              {label}
            </Text>
            {index < steps.length - 1 && (
              <ArrowLongRightIcon size={size} color={isDone ? activeColor : inactiveColor} />
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}
