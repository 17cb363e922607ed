import {createContext, useContext} from 'react';
import {BORDER_RADIUS_SM, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What the controls of a row know of it. */
type FormItem = {title: string; required?: boolean; error?: string; errorId?: string};

export const FormItemContext = createContext<FormItem>({title: ''});

/**
 * What a screen reader tells of the control in a row: its title, that it must be filled, and what is wrong. Phones
 * have no such states and read a hint; browsers have them and read the error line.
 */
export function useFormItemAccessibility() {
  const {t} = useTranslation('components');
  const {title, required, error, errorId} = useContext(FormItemContext);
  return {
    accessibilityLabel: title,
    accessibilityHint: error ?? (required ? t('form_item.required') : undefined),
    'aria-required': required,
    'aria-invalid': Boolean(error),
    'aria-describedby': error ? errorId : undefined,
  };
}

/** How a row writes the value it holds. */
export function useFormItemValueStyle(isEditable = true) {
  const {colors, fontSizes} = useAppTheme();
  return {
    fontSize: fontSizes.md,
    // With the shade that the dark scheme would choose, nobody could read it on a dark row.
    color: isEditable ? colorSchemeToColor('primary', 500) : colors.SecondaryLabelColor,
  };
}

/** The frame of one of several boxes that share a row. */
export function useFormItemBoxStyle() {
  const {colors} = useAppTheme();
  return {
    flex: 1,
    minHeight: TOUCH_TARGET,
    borderWidth: 1,
    borderColor: colors.SeparatorColor,
    borderRadius: BORDER_RADIUS_SM,
    backgroundColor: colors.QuaternarySystemFillColor,
  };
}
