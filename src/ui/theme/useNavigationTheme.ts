import {DarkTheme, DefaultTheme, type Theme} from '@react-navigation/native';
import {baseColor} from './baseColor';
import {darkColors, lightColors, type ThemeColors} from './themeColors';
import {useManagedTheme} from './useAppTheme';

function createTheme(base: Theme, colors: ThemeColors, notification: string): Theme {
  return {
    ...base,
    colors: {
      primary: colors.PrimaryColor[500],
      background: colors.GroupedBackgroundColor,
      card: colors.SecondaryGroupedBackgroundColor,
      text: colors.LabelColor,
      border: colors.SeparatorColor,
      notification,
    },
  };
}

const light = createTheme(DefaultTheme, lightColors, baseColor.danger[500]);
const dark = createTheme(DarkTheme, darkColors, baseColor.danger[900]);

/** The colours of what the navigators draw themselves. */
export function useNavigationTheme() {
  return useManagedTheme().colorScheme === 'dark' ? dark : light;
}
