import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {AppTheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** The height of a row with one line. */
export const MIN_FORM_ITEM_HEIGHT = 56;

export const getFormItemTitleWidth = ({md}: AppTheme['fontSizes']) => md * 6 + DEFAULT_MARGIN * 2;

type TLFormItemTitleProps = {
  title: string;
  isRequired?: boolean;
  /** Takes the whole width, for a title above its input. */
  isWide?: boolean;
};

/** The left column of a row. It keeps its width without a text, so that all rows stay aligned. */
export function TLFormItemTitle({title, isRequired, isWide}: TLFormItemTitleProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      style={{
        width: isWide ? undefined : getFormItemTitleWidth(fontSizes),
        flexGrow: isWide ? 1 : 0,
        flexShrink: isWide ? 1 : 0,
        minHeight: isWide ? TOUCH_TARGET : MIN_FORM_ITEM_HEIGHT,
        justifyContent: 'center',
        padding: DEFAULT_MARGIN,
        paddingRight: 0,
      }}
    >
      <Text
        numberOfLines={2}
        style={{fontSize: fontSizes.md, lineHeight: fontSizes.md * 1.2, color: colors.SecondaryLabelColor}}
      >
        {title}
        {isRequired && <Text style={{color: colorSchemeToColor('danger', 500)}}>*</Text>}
      </Text>
    </View>
  );
}
