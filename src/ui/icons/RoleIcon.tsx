import type {ColorValue} from 'react-native';
import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import {UserTieIcon} from './AppIcons';

/** Stands before the name of a role; all roles have the same one so far. */
export function RoleIcon({color}: {roleCode: string; color?: ColorValue}) {
  const {fontSizes} = useAppTheme();
  return <UserTieIcon size={fontSizes.md} color={color ?? colorSchemeToColor('primary', 500)} />;
}
