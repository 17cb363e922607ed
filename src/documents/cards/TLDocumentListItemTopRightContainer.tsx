import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_SPACE, TLZIndex} from '@/core/util/layout';
import {CheckCircleIcon, CheckCircleOIcon, RightIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';

type TLDocumentListItemTopRightContainerProps = {
  itemProps: Pick<DocumentListItemProps, 'selectable' | 'isSelected'>;
  /** A chevron, where the card opens something. */
  showPressableIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The badges. */
  children?: ReactNode;
};

/** Lies over the top right corner of a card: its badges, and the tick while documents are being selected. */
export function TLDocumentListItemTopRightContainer({
  itemProps: {selectable, isSelected},
  showPressableIcon = false,
  style,
  children,
}: TLDocumentListItemTopRightContainerProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      style={[
        {
          position: 'absolute',
          top: DEFAULT_SPACE,
          right: DEFAULT_SPACE,
          zIndex: TLZIndex.High,
          flexDirection: 'row',
          alignItems: 'center',
        },
        style,
      ]}
    >
      {children}
      {selectable ? (
        isSelected ? (
          <CheckCircleIcon size={fontSizes.md} color={colorSchemeToColor('success', 500)} />
        ) : (
          <CheckCircleOIcon size={fontSizes.md} color={colors.PlaceholderTextColor} />
        )
      ) : showPressableIcon ? (
        <RightIcon size={fontSizes.sm} color={colors.PlaceholderTextColor} />
      ) : null}
    </View>
  );
}
