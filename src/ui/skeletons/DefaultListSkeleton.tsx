import {useWindowDimensions, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';
import {Shimmer} from './Shimmer';

type DefaultListSkeletonProps = {
  itemHeight?: number;
  /** Without it the rows fill the window. */
  numberOfRows?: number;
  hasSummaryView?: boolean;
  summaryViewHeight?: number;
};

/** Stands in for the rows of a list, and for the summary above them, while they load. */
export function DefaultListSkeleton({
  itemHeight = 60,
  numberOfRows,
  hasSummaryView = false,
  summaryViewHeight = 60,
}: DefaultListSkeletonProps) {
  const {colors} = useAppTheme();
  const window = useWindowDimensions();
  const rows = numberOfRows ?? Math.ceil(window.height / itemHeight);
  const top = hasSummaryView ? summaryViewHeight + 2 * DEFAULT_MARGIN : 0;
  const summary = {
    x: DEFAULT_MARGIN,
    y: DEFAULT_MARGIN,
    width: window.width - 2 * DEFAULT_MARGIN,
    height: summaryViewHeight,
    borderRadius: BORDER_RADIUS_SM,
  };
  const block = {x: 0, y: top, width: window.width, height: rows * itemHeight};
  return (
    <View>
      <Shimmer
        width={window.width}
        height={top + block.height}
        boxes={hasSummaryView ? [summary, block] : [block]}
        backgroundColor={colors.SecondaryGroupedBackgroundColor}
        foregroundColor={colors.GroupedBackgroundColor}
      />
      <View style={{position: 'absolute', top, left: DEFAULT_MARGIN, right: DEFAULT_MARGIN}}>
        {Array.from({length: rows}, (_, row) => (
          <View
            key={row}
            style={{height: itemHeight, borderBottomWidth: 1, borderColor: colors.SeparatorColor}}
          />
        ))}
      </View>
    </View>
  );
}
