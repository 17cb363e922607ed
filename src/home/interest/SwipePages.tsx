import {useEffect, useRef, useState, type ReactNode} from 'react';
import {ScrollView, useWindowDimensions, View} from 'react-native';
import {PageInFront} from '@/core/navigation/PageInFront';

type SwipePagesProps = {
  /** One for each page. */
  keys: string[];
  selectedIndex: number;
  onChangeIndex: (index: number) => void;
  renderPage: (key: string) => ReactNode;
};

/** Pages side by side. One is drawn when it is first shown, and stays as the user left it. */
export function SwipePages({keys, selectedIndex, onChangeIndex, renderPage}: SwipePagesProps) {
  const {width} = useWindowDimensions();
  const pages = useRef<ScrollView>(null);
  /** The page that lies in sight: while a finger moves it, the choice follows it and not the other way round. */
  const inSight = useRef(selectedIndex);
  const [shown, setShown] = useState(() => new Set<number>());
  if (!shown.has(selectedIndex)) setShown(new Set([...shown, selectedIndex]));

  const showSelected = () => {
    inSight.current = selectedIndex;
    pages.current?.scrollTo({x: selectedIndex * width, animated: false}); // it would pass the pages between
  };
  useEffect(() => {
    if (inSight.current !== selectedIndex) showSelected();
  });
  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showSelected} // at first, and when the phone is turned
      scrollEventThrottle={16}
      onScroll={({nativeEvent: {contentOffset}}) => {
        const index = Math.round(contentOffset.x / width);
        if (index === inSight.current || !keys[index]) return;
        inSight.current = index;
        onChangeIndex(index);
      }}
    >
      {keys.map((key, index) => (
        // Browsers put each page into a box of its own: in it, too, a page is as high as the screen, or its list could
        // not scroll and would load to its end.
        <View key={key} aria-hidden={index !== selectedIndex} style={{flexGrow: 1, flexShrink: 1, width}}>
          {shown.has(index) && <PageInFront value={index === selectedIndex}>{renderPage(key)}</PageInFront>}
        </View>
      ))}
    </ScrollView>
  );
}
