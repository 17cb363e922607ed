import {useEffect, useRef} from 'react';
import {Pressable, ScrollView, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {FittingText} from '@/ui/FittingText';
import {useAppTheme} from '@/ui/theme/useAppTheme';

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
  const showSelected = (animated: boolean) =>
    bar.current?.scrollTo({x: Math.max(0, selectedIndex - 0.5) * tabWidth, animated});
  useEffect(() => showSelected(true), [selectedIndex]); // eslint-disable-line react-hooks/exhaustive-deps -- other drawings leave the bar where the user has pushed it
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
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
            <FittingText style={{textAlign: 'center', fontSize: fontSizes.sm, color}}>{title}</FittingText>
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
