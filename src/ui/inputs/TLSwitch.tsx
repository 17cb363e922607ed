import {Platform, Switch, type SwitchProps} from 'react-native';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {lightColors} from '../theme/themeColors';

/**
 * The platform's switch in the theme's colours. They are the same in both schemes: on a dark row, dark ones would
 * hide it. It needs an `accessibilityLabel`.
 */
export function TLSwitch(props: SwitchProps) {
  const thumb = lightColors.GroupedBackgroundColor;
  const off = colorSchemeToColor('muted', 500);
  return (
    <Switch
      thumbColor={thumb}
      trackColor={{true: colorSchemeToColor('success', 500), false: off}}
      ios_backgroundColor={off} // iOS paints the track of a switch that is off only so
      {...(Platform.OS === 'web' && {activeThumbColor: thumb})}
      {...props}
    />
  );
}
