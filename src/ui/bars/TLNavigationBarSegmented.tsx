import {DEFAULT_SPACE} from '@/core/util/layout';
import {TLSegmentedControl2} from '../inputs/TLSegmentedControl2';
import {useCommonFontSize} from '../textWidths';
import {useAppTheme} from '../theme/useAppTheme';
import {BAR_BUTTON_HEIGHT, TLNavigationBar, type TLNavigationBarProps} from './TLNavigationBar';

const TEXT_LINES = 2;

type TLNavigationBarSegmentedProps = Pick<
  TLNavigationBarProps,
  'showBackButton' | 'onPressBackButton' | 'renderBarLeftItems' | 'renderBarRightItems'
> & {
  values: readonly string[];
  selectedIndex: number;
  fontSize?: number;
  onChangedIndex?: (index: number) => void;
};

/** A navigation bar that offers several views of a screen in place of its title. */
export function TLNavigationBarSegmented({
  values,
  selectedIndex,
  fontSize,
  onChangedIndex,
  ...bar
}: TLNavigationBarSegmentedProps) {
  return (
    <TLNavigationBar
      {...bar}
      title={values[selectedIndex]}
      renderBarMiddleItems={(width) => (
        <BarSegments {...{values, selectedIndex, fontSize, onChangedIndex, width}} />
      )}
    />
  );
}

type BarSegmentsProps = Pick<
  TLNavigationBarSegmentedProps,
  'values' | 'selectedIndex' | 'fontSize' | 'onChangedIndex'
> & {width: number};

/** Long names take two lines: in one, their letters would be too small to read. */
function BarSegments({values, selectedIndex, fontSize, onChangedIndex, width}: BarSegmentsProps) {
  const {colors, fontSizes} = useAppTheme();
  const commonSize = useCommonFontSize(values, {
    width: width / values.length - DEFAULT_SPACE,
    lines: TEXT_LINES,
    fontSize: fontSize || fontSizes.xs,
  });
  return (
    <TLSegmentedControl2
      values={values}
      selectedIndex={selectedIndex}
      height={BAR_BUTTON_HEIGHT}
      fontSize={commonSize}
      textLines={TEXT_LINES}
      borderWidth={0}
      borderRadius={DEFAULT_SPACE}
      // As the buttons of the bar have it: on a solid second tint the unselected texts could not be read.
      bgColor={`${colors.NavigationBarSecondTintColor}20`}
      activeTabColor={colors.NavigationBarTintColor}
      textColor={colors.NavigationBarTintColor}
      activeTextColor={colors.NavigationBarBackgroundColor}
      onPress={(text) => {
        const index = values.indexOf(text);
        if (index !== selectedIndex) onChangedIndex?.(index);
      }}
    />
  );
}
