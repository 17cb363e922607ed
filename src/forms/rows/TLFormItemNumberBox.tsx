import {useContext, type Ref} from 'react';
import type {TextInput} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext, useFormItemBoxStyle} from './formItem';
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
  const {fontSizes} = useAppTheme();
  const boxStyle = useFormItemBoxStyle();
  const {title} = useContext(FormItemContext);
  return (
    <TLFormItemTextBox
      {...box}
      accessibilityLabel={`${title} ${placeholder}`.trim()}
      keyboardType="numeric"
      placeholder={placeholder}
      value={value}
      style={{...boxStyle, minWidth: 0, paddingHorizontal: DEFAULT_SPACE, fontSize: fontSizes.sm}}
    />
  );
}
