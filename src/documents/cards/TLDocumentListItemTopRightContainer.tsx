import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {CheckCircleIcon, CheckCircleOIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';

type TLDocumentListItemTopRightContainerProps = {
  itemProps: Pick<DocumentListItemProps, 'selectable' | 'isSelected'>;
  style?: StyleProp<ViewStyle>;
  /** The badges. */
  children?: ReactNode;
};

/** The last part of a card. It lies over the top right corner: the badges, and the tick while documents are selected. */
export function TLDocumentListItemTopRightContainer({
  itemProps: {selectable, isSelected},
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
      ) : null}
    </View>
  );
}
