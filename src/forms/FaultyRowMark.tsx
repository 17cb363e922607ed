import {useRef, type RefObject} from 'react';
import {View, type ScrollView} from 'react-native';
import {MIN_FORM_ITEM_HEIGHT} from './rows/TLFormItemTitle';

type FaultyRowMarkProps = {area: RefObject<ScrollView | null>; onFound: () => void};

/** Takes no room before a row, and scrolls the form to that row unless it is in sight. */
export function FaultyRowMark({area, onFound}: FaultyRowMarkProps) {
  const mark = useRef<View>(null);
  const find = (place: number) =>
    area.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) =>
      mark.current?.measureInWindow((_markX, markTop) => {
        const isInSight = markTop >= top && markTop + MIN_FORM_ITEM_HEIGHT <= top + height;
        if (!isInSight) area.current?.scrollTo({y: place});
        onFound();
      }),
    );
  return <View ref={mark} collapsable={false} onLayout={({nativeEvent}) => find(nativeEvent.layout.y)} />;
}
