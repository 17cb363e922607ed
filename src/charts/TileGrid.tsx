import {Children, type ReactNode} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN, getGridWidth} from '@/core/util/layout';

const gap = DEFAULT_MARGIN;
const COLUMNS = 3;

export const useTileWidth = () => getGridWidth(COLUMNS, gap, useWindowDimensions().width);

/** Tiles of equal width, three to a row. */
export function TileGrid({children}: {children: ReactNode}) {
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: gap / 2}}>
      {Children.map(children, (tile) => (
        <View style={{width: `${100 / COLUMNS}%`, paddingHorizontal: gap / 2, paddingBottom: gap}}>
          {tile}
        </View>
      ))}
    </View>
  );
}
