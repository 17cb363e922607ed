import {useRef} from 'react';
import {Platform, Switch, type SwitchProps} from 'react-native';
import {isStrayTap} from '../doubleTap';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {lightColors} from '../theme/themeColors';

/**
 * The platform's switch in the theme's colours. They are the same in both schemes: on a dark row, dark ones would
 * hide it. It needs an `accessibilityLabel`.
 */
export function TLSwitch({onValueChange, ...props}: SwitchProps) {
  const isStray = useRef(false);
  const thumb = lightColors.GroupedBackgroundColor;
  const off = colorSchemeToColor('muted', 500);
  return (
    <Switch
      thumbColor={thumb}
      trackColor={{true: colorSchemeToColor('success', 500), false: off}}
      ios_backgroundColor={off} // iOS paints the track of a switch that is off only so
      {...(Platform.OS === 'web'
        ? {activeThumbColor: thumb}
        : {onTouchStart: (event) => void (isStray.current = isStrayTap(event))})}
      {...props}
      onValueChange={(value) => {
        // Phones turn it before they ask. Where the app doesn't follow, React Native turns it back.
        if (!isStray.current) void onValueChange?.(value);
        isStray.current = false; // a screen reader turns it without a touch
      }}
    />
  );
}
