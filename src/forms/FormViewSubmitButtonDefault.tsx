import {memo, useMemo} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {Form} from './Form';
import {useWiderSides} from './useWiderSides';

/** What the form view gives to any submit button. */
export type FormSubmitButtonProps = {
  disabled: boolean;
  position: Form['submitButtonPosition'];
  onPressSubmit: () => void;
};

type Look = {submitButtonTitle?: string; submitButtonColorScheme?: ColorScheme; widerSides?: boolean};

export function FormViewSubmitButtonDefault({
  disabled,
  position,
  onPressSubmit,
  submitButtonTitle,
  submitButtonColorScheme = 'success',
  widerSides = false,
}: FormSubmitButtonProps & Look) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const {left, right, bottom} = useSafeAreaInsets();
  const wide = useWiderSides();
  return (
    <View
      style={[
        {
          paddingTop: DEFAULT_MARGIN,
          paddingBottom: DEFAULT_MARGIN,
          paddingLeft: widerSides ? wide : left + DEFAULT_MARGIN,
          paddingRight: widerSides ? wide : right + DEFAULT_MARGIN,
        },
        position === 'endOfView' && {
          paddingBottom: bottom + DEFAULT_MARGIN,
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
          borderTopWidth: 1,
          borderTopColor: colors.SeparatorColor,
        },
      ]}
    >
      <TLButtonSolid
        title={submitButtonTitle || t('form_view_submit_button.submit')}
        colorScheme={submitButtonColorScheme}
        containerStyle={{minHeight: TOUCH_TARGET}}
        disabled={disabled}
        onPress={onPressSubmit}
      />
    </View>
  );
}

/** The default button with a host's own title and colour, for the `SubmitButton` of a form view. */
export function useFormViewSubmitButtonDefault(
  submitButtonTitle?: string,
  submitButtonColorScheme?: ColorScheme,
  widerSides?: boolean,
) {
  return useMemo(
    () =>
      memo(function FormViewSubmitButton(props: FormSubmitButtonProps) {
        return (
          <FormViewSubmitButtonDefault
            {...props}
            {...{submitButtonTitle, submitButtonColorScheme, widerSides}}
          />
        );
      }),
    [submitButtonTitle, submitButtonColorScheme, widerSides],
  );
}
