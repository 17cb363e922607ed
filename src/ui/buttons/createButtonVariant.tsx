import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import type {AppTheme, ColorScheme} from '../theme/themeColors';
import {useAppTheme} from '../theme/useAppTheme';
import {TLButton, type TLButtonProps} from './TLButton';

export type TLButtonVariantProps = Omit<TLButtonProps, 'titleStyle' | 'titleProps'> & {
  size?: keyof AppTheme['fontSizes'];
  colorScheme?: ColorScheme;
};

type Colors = {title: string; background?: string; border?: string};
type Size = {font: keyof AppTheme['fontSizes']; horizontal: number; vertical: number};

const sizes: Partial<Record<keyof AppTheme['fontSizes'], Size>> = {
  xs: {font: 'xs', horizontal: DEFAULT_SPACE, vertical: 6},
  sm: {font: 'sm', horizontal: DEFAULT_SPACE, vertical: 6},
  md: {font: 'md', horizontal: DEFAULT_MARGIN, vertical: 8},
  lg: {font: 'lg', horizontal: DEFAULT_MARGIN, vertical: 12},
};
const otherSize: Size = {font: 'md', horizontal: DEFAULT_MARGIN, vertical: 12};

/** Fingers need this much, also where a button looks smaller. */
const TOUCH_TARGET = 44;

/** Makes a styled button; the variants differ only in their colours. */
export function createButtonVariant(colorsOf: (colorScheme: ColorScheme, theme: AppTheme) => Colors) {
  return function TLButtonVariant({
    size = 'md',
    colorScheme = 'success',
    containerStyle,
    ...button
  }: TLButtonVariantProps) {
    const theme = useAppTheme();
    const {font, horizontal, vertical} = sizes[size] ?? otherSize;
    const {title, background = 'transparent', border} = colorsOf(colorScheme, theme);
    const fontSize = theme.fontSizes[font];
    const lineHeight = fontSize * 1.2; // the platform scales both with the system's text scale
    const slop = Math.max(0, (TOUCH_TARGET - lineHeight) / 2 - vertical);
    return (
      <TLButton
        hitSlop={{top: slop, bottom: slop}}
        {...button}
        titleStyle={{fontSize, lineHeight, color: title}}
        containerStyle={[
          {paddingHorizontal: horizontal, paddingVertical: vertical, backgroundColor: background},
          border ? {borderWidth: 1, borderColor: border} : null,
          containerStyle,
        ]}
      />
    );
  };
}
