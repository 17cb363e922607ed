import {useEffect, useImperativeHandle, useRef, type Ref} from 'react';
import {Platform, TextInput, type TextInputProps, type TextStyle} from 'react-native';
import {useNumberPad} from '@/ui/inputs/useNumberPad';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useFormItemAccessibility, useFormItemValueStyle} from './formItem';

type TLFormItemTextBoxProps = TextInputProps & {ref?: Ref<TextInput>};

/** Browsers cut a placeholder off where the box ends. */
const longPlaceholder = {minWidth: 0, textOverflow: 'ellipsis'} as TextStyle;

/** A box with several lines grows with its text, as on phones. */
const growing = {fieldSizing: 'content'} as TextStyle;

/** The text box of a row. It carries the row's title as its name. */
export function TLFormItemTextBox({ref, style, onBlur, ...props}: TLFormItemTextBoxProps) {
  const {colors, colorScheme} = useAppTheme();
  const valueStyle = useFormItemValueStyle(props.editable);

  const box = useRef<TextInput>(null);
  useImperativeHandle(ref, () => box.current!, []);
  // Android leaves the end of a long text in sight, also of one that nobody has typed.
  const showBeginning = () => {
    if (Platform.OS === 'android' && !box.current?.isFocused()) box.current?.setSelection(0, 0);
  };
  useEffect(showBeginning, [props.value]);

  return (
    <TextInput
      {...useFormItemAccessibility()}
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      keyboardAppearance={colorScheme === 'dark' ? 'dark' : 'light'}
      placeholderTextColor={colors.PlaceholderTextColor}
      {...useNumberPad(props.keyboardType)}
      {...props}
      ref={box}
      onBlur={(event) => {
        showBeginning();
        onBlur?.(event);
      }}
      // A browser would frame the box, which fills its part of the row; the caret shows well where one types.
      style={[
        valueStyle,
        {outlineStyle: 'solid', outlineWidth: 0},
        longPlaceholder,
        props.multiline && growing,
        style,
      ]}
    />
  );
}
