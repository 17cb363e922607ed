import {useEffect, useRef} from 'react';
import {Pressable, ScrollView, Text, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useCommonFontSize} from '@/ui/textWidths';

type InterestTabBarProps = {
  titles: string[];
  selectedIndex: number;
  width: number;
  height: number;
  onPress: (index: number) => void;
};

/** The names of the tabs, two at a time, in the middle of the navigation bar. */
export function InterestTabBar({titles, selectedIndex, width, height, onPress}: InterestTabBarProps) {
  const {colors, fontSizes} = useAppTheme();
  const bar = useRef<ScrollView>(null);
  const tabWidth = width / 2;
  const room = {width: tabWidth - 2 * DEFAULT_SPACE, lines: 2, fontSize: fontSizes.sm};
  const fontSize = useCommonFontSize(titles, room);
  /** First of the two in sight: between them it would show halves at both sides. */
  const showSelected = (animated: boolean) => bar.current?.scrollTo({x: selectedIndex * tabWidth, animated});
  useEffect(() => showSelected(true), [selectedIndex]); // eslint-disable-line react-hooks/exhaustive-deps -- other drawings leave the bar where the user has pushed it
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      snapToInterval={tabWidth}
      onContentSizeChange={() => showSelected(false)}
    >
      {titles.map((title, index) => {
        const isSelected = index === selectedIndex;
        const color = isSelected ? colors.NavigationBarTintColor : colors.NavigationBarSecondTintColor;
        return (
          <Pressable
            key={index}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onPress(index)}
            style={{width: tabWidth, height, justifyContent: 'center', paddingHorizontal: DEFAULT_SPACE}}
          >
            <Text
              numberOfLines={room.lines}
              maxFontSizeMultiplier={1.2} // two lines must fit the bar
              style={{textAlign: 'center', fontSize, lineHeight: fontSize * 1.2, color}}
            >
              {title}
            </Text>
            {isSelected && (
              <View
                style={{
                  position: 'absolute',
                  left: DEFAULT_SPACE,
                  right: DEFAULT_SPACE,
                  bottom: 0,
                  height: 2,
                  backgroundColor: color,
                }}
              />
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}
