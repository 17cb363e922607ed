import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import type {AppTheme, ColorScheme} from '../theme/themeColors';
import {useAppTheme} from '../theme/useAppTheme';
import {TLButton, type TLButtonProps} from './TLButton';

export type TLButtonVariantProps = Omit<TLButtonProps, 'titleStyle'> & {
  size?: keyof AppTheme['fontSizes'];
  colorScheme?: ColorScheme;
};

type Size = {font: keyof AppTheme['fontSizes']; horizontal: number; vertical: number};
type Colors = {title: string; background?: string; border?: string};

const sizes: Partial<Record<keyof AppTheme['fontSizes'], Size>> = {
  xs: {font: 'xs', horizontal: DEFAULT_SPACE, vertical: 6},
  sm: {font: 'sm', horizontal: DEFAULT_SPACE, vertical: 6},
  md: {font: 'md', horizontal: DEFAULT_MARGIN, vertical: 8},
  lg: {font: 'lg', horizontal: DEFAULT_MARGIN, vertical: 12},
};
const otherSize: Size = {font: 'md', horizontal: DEFAULT_MARGIN, vertical: 12};

function buttonColors(colorScheme: ColorScheme, {colors, colorScheme: appearance}: AppTheme) {
  const isDark = appearance === 'dark';
  const isMuted = colorScheme === 'muted';
  // Not the dark scheme's own shade, 900: it can't be read there as a text, nor can grey 500.
  const text = colorSchemeToColor(colorScheme, isDark && isMuted ? 400 : 500);
  return {
    solid: {
      title: isMuted && !isDark ? colors.LabelColor : 'white',
      background: isMuted ? colors.SystemFillColor : colorSchemeToColor(colorScheme),
    },
    subtle: {title: text, background: isDark ? colors.SystemFillColor : colorSchemeToColor(colorScheme, 100)},
    outline: {title: text, border: isMuted ? colors.PlaceholderTextColor : text},
  } satisfies Record<string, Colors>;
}

/** Makes a styled button; the variants differ only in their colours. */
export function createButtonVariant(variant: keyof ReturnType<typeof buttonColors>) {
  return function TLButtonVariant({
    size = 'md',
    colorScheme = 'success',
    containerStyle,
    ...button
  }: TLButtonVariantProps) {
    const theme = useAppTheme();
    const {font, horizontal, vertical} = sizes[size] ?? otherSize;
    const {title, background = 'transparent', border}: Colors = buttonColors(colorScheme, theme)[variant];
    const fontSize = theme.fontSizes[font];
    const lineHeight = fontSize * 1.2; // the platform scales both with the system's text scale
    return (
      <TLButton
        height={lineHeight + 2 * vertical}
        {...button}
        titleStyle={{fontSize, lineHeight, color: title, fontWeight: '600'}}
        containerStyle={[
          {paddingHorizontal: horizontal, paddingVertical: vertical, backgroundColor: background},
          border ? {borderWidth: 1, borderColor: border} : null,
          containerStyle,
        ]}
      />
    );
  };
}
