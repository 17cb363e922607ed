import {colorSchemeToColor} from '../theme/colorSchemeToColor';
import {useAppTheme} from '../theme/useAppTheme';
import {CheckBoxBlankOutlineIcon, CheckBoxMarkedIcon} from './AppIcons';

/** The box of a row that can be ticked. */
export function CheckBoxIcon({isChecked}: {isChecked: boolean}) {
  const {colors, fontSizes} = useAppTheme();
  return isChecked ? (
    <CheckBoxMarkedIcon size={fontSizes.xl} color={colorSchemeToColor('primary', 500)} />
  ) : (
    <CheckBoxBlankOutlineIcon size={fontSizes.xl} color={colors.LabelColor} />
  );
}
