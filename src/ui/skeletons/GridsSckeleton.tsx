import {useAppTheme} from '../theme/useAppTheme';
import {Shimmer} from './Shimmer';

type GridsSckeletonProps = {
  gridWidth: number;
  gridHeight: number;
  gridSpacing: number;
  numberOfColumns: number;
  numberOfRows: number;
  gridBorderRadius?: number;
  backgroundColor?: string;
  foregroundColor?: string;
  speed?: number;
};

/** Stands in for a grid of tiles while it loads. */
export function GridsSckeleton({
  gridWidth,
  gridHeight,
  gridSpacing,
  numberOfColumns,
  numberOfRows,
  gridBorderRadius = 0,
  backgroundColor,
  foregroundColor,
  speed,
}: GridsSckeletonProps) {
  const {colors} = useAppTheme();
  const tiles = Array.from({length: numberOfRows * numberOfColumns}, (_, tile) => ({
    x: (tile % numberOfColumns) * (gridWidth + gridSpacing),
    y: Math.floor(tile / numberOfColumns) * (gridHeight + gridSpacing),
    width: gridWidth,
    height: gridHeight,
    borderRadius: gridBorderRadius,
  }));
  return (
    <Shimmer
      width={numberOfColumns * (gridWidth + gridSpacing) - gridSpacing}
      height={numberOfRows * (gridHeight + gridSpacing) - gridSpacing}
      boxes={tiles}
      backgroundColor={backgroundColor ?? colors.SecondaryGroupedBackgroundColor}
      foregroundColor={foregroundColor ?? colors.GroupedBackgroundColor}
      speed={speed}
    />
  );
}
