import {useContext, type Ref} from 'react';
import type {TextInput} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from './formItem';
import {TLFormItemTextBox} from './TLFormItemTextBox';

type TLFormItemNumberBoxProps = {
  ref?: Ref<TextInput>;
  /** Also tells a screen reader which of the row's numbers this is. */
  placeholder: string;
  value?: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
};

/** One of several numbers in a row. */
export function TLFormItemNumberBox({placeholder, value = '', ...box}: TLFormItemNumberBoxProps) {
  const {colors, fontSizes} = useAppTheme();
  const {title} = useContext(FormItemContext);
  return (
    <TLFormItemTextBox
      {...box}
      accessibilityLabel={`${title} ${placeholder}`.trim()}
      keyboardType="numeric"
      placeholder={placeholder}
      value={value}
      style={{
        flex: 1,
        minWidth: 0,
        minHeight: TOUCH_TARGET,
        paddingHorizontal: DEFAULT_SPACE,
        borderWidth: 1,
        borderColor: colors.SeparatorColor,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.QuaternarySystemFillColor,
        fontSize: fontSizes.sm,
      }}
    />
  );
}
