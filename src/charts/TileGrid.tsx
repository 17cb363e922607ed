import {Children, type ReactNode} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';

const gap = DEFAULT_MARGIN;

/** Tiles of equal width, three to a row. */
export function TileGrid({children}: {children: ReactNode}) {
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: gap / 2}}>
      {Children.map(children, (tile) => (
        <View style={{width: `${100 / 3}%`, paddingHorizontal: gap / 2, paddingBottom: gap}}>{tile}</View>
      ))}
    </View>
  );
}
