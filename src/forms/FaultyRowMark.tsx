import {useRef, type RefObject} from 'react';
import {View, type ScrollView} from 'react-native';
import {MIN_FORM_ITEM_HEIGHT} from './rows/TLFormItemTitle';

type FaultyRowMarkProps = {
  area: RefObject<ScrollView | null>;
  /** How much behind the mark has to be in sight. */
  height?: number;
  onFound: () => void;
};

/** Takes no room before a row, and scrolls the form to that row unless it is in sight. */
export function FaultyRowMark({area, height = MIN_FORM_ITEM_HEIGHT, onFound}: FaultyRowMarkProps) {
  const mark = useRef<View>(null);
  const find = (place: number) =>
    area.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, areaHeight) =>
      mark.current?.measureInWindow((_markX, markTop) => {
        const isInSight = markTop >= top && markTop + height <= top + areaHeight;
        if (!isInSight) area.current?.scrollTo({y: place});
        onFound();
      }),
    );
  return <View ref={mark} collapsable={false} onLayout={({nativeEvent}) => find(nativeEvent.layout.y)} />;
}
