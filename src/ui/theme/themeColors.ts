import {baseColor} from './baseColor';

const {gray, primary, trueGray, warmGray} = baseColor;

/** The colours that the app paints with, by what they are for. Eight digits: the last two are the opacity. */
export const lightColors = {
  PrimaryColor: primary,
  LabelColor: warmGray[600],
  SecondaryLabelColor: warmGray[500],
  TertiaryLabelColor: warmGray[400],
  QuaternaryLabelColor: warmGray[300],
  PlaceholderTextColor: '#3c3c434c',
  SystemBackgroundColor: '#ffffffff',
  SecondarySystemBackgroundColor: '#f2f2f7ff',
  TertiarySystemBackgroundColor: '#ffffffff',
  GroupedBackgroundColor: '#f2f2f7ff',
  SecondaryGroupedBackgroundColor: '#ffffffff',
  TertiaryGroupedBackgroundColor: '#f2f2f7ff',
  NavigationBarBackgroundColor: primary[500],
  NavigationBarTintColor: primary[50],
  NavigationBarSecondTintColor: primary[100],
  SystemFillColor: '#78788033',
  SecondarySystemFillColor: '#78788028',
  TertiarySystemFillColor: '#7676801e',
  QuaternarySystemFillColor: '#74748014',
  SeparatorColor: trueGray[100],
  LinkColor: '#007affff',
  base: baseColor,
};

export type ThemeColors = typeof lightColors;

export const darkColors: ThemeColors = {
  PrimaryColor: primary,
  LabelColor: gray[300],
  SecondaryLabelColor: gray[400],
  TertiaryLabelColor: gray[500],
  QuaternaryLabelColor: gray[600],
  PlaceholderTextColor: '#ebebf54c',
  SystemBackgroundColor: '#000000ff',
  SecondarySystemBackgroundColor: '#1c1c1eff',
  TertiarySystemBackgroundColor: '#2c2c2eff',
  GroupedBackgroundColor: '#000000ff',
  SecondaryGroupedBackgroundColor: '#1c1c1eff',
  TertiaryGroupedBackgroundColor: '#2c2c2eff',
  NavigationBarBackgroundColor: primary[900],
  NavigationBarTintColor: primary[300],
  NavigationBarSecondTintColor: primary[500],
  SystemFillColor: '#7878805b',
  SecondarySystemFillColor: '#78788051',
  TertiarySystemFillColor: '#7676803d',
  QuaternarySystemFillColor: '#7676802d',
  SeparatorColor: trueGray[900],
  LinkColor: '#0984ffff',
  base: baseColor,
};

/** In points, before the system's own text scale. */
export const defaultFontSize = {
  '2xs': 10,
  xs: 12,
  sm: 14,
  md: 16,
  lg: 18,
  xl: 20,
  '2xl': 24,
  '3xl': 30,
  '4xl': 36,
  '5xl': 48,
  '6xl': 60,
  '7xl': 72,
  '8xl': 96,
  '9xl': 128,
};

/** The families of status and accent colours: `colorSchemeToColor` gives the colour. */
export const colorSchemes = [
  'danger',
  'error',
  'success',
  'warning',
  'muted',
  'primary',
  'secondary',
  'tertiary',
  'info',
] as const;

export type ColorScheme = (typeof colorSchemes)[number];

/** What components read through `useAppTheme`. `colorScheme` is missing when the system has no preference. */
export type AppTheme = {
  colors: ThemeColors;
  fontSizes: typeof defaultFontSize;
  colorScheme?: 'light' | 'dark';
};
