import type {ReactNode} from 'react';
import {Pressable, Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {QuestionCircleOIcon, ReloadIcon} from '../icons/AppIcons';
import {getLinesOf} from '../textWidths';
import {useAppTheme} from '../theme/useAppTheme';

export const SECTION_HEADER_HEIGHT = 48;

const titleIcons = {question: QuestionCircleOIcon, reload: ReloadIcon};

export type TLSectionHeaderProps = {
  title?: string;
  /** A glyph behind the title hints at what a press does. */
  titleIconName?: 'question' | 'reload';
  renderMoreItem?: () => ReactNode;
  onPress?: () => void;
};

/** The title of a chart, a board or a part of a page, with room for one control at the right. */
export function TLSectionHeader({title, titleIconName, renderMoreItem, onPress}: TLSectionHeaderProps) {
  const {colors, fontSizes} = useAppTheme();
  const TitleIcon = titleIconName && titleIcons[titleIconName];
  const text = (
    <Text
      role={onPress ? undefined : 'heading'}
      numberOfLines={getLinesOf(2)}
      maxFontSizeMultiplier={1.4}
      style={{fontSize: fontSizes.sm, fontWeight: 'bold', color: colors.SecondaryLabelColor}}
    >
      {title}
      {TitleIcon && (
        <>
          {' '}
          <TitleIcon />
        </>
      )}
    </Text>
  );
  const titleArea = {flex: 1, justifyContent: 'center', paddingLeft: DEFAULT_MARGIN} as const;
  return (
    <View style={{flexDirection: 'row', minHeight: SECTION_HEADER_HEIGHT, paddingRight: DEFAULT_MARGIN}}>
      {/* The control stands beside the pressable title, not in it: a screen reader couldn't reach it there. */}
      {onPress ? (
        <Pressable
          role="button"
          onPress={onPress}
          style={({pressed}) => [titleArea, {opacity: pressed ? 0.5 : 1}]}
        >
          {text}
        </Pressable>
      ) : (
        <View style={titleArea}>{text}</View>
      )}
      {renderMoreItem && (
        <View style={{justifyContent: 'center', marginLeft: DEFAULT_SPACE}}>{renderMoreItem()}</View>
      )}
    </View>
  );
}
