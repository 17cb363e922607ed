import {useLayoutEffect, useRef, useState, type ComponentType} from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {LowPressable} from '../buttons/LowPressable';
import {CloseCircleOIcon, SearchIcon} from '../icons/AppIcons';
import {useAppTheme} from '../theme/useAppTheme';
import {useNumberPad} from './useNumberPad';

export type TLTextInputProps = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'defaultValue'
  | 'editable'
  | 'keyboardType'
  | 'multiline'
  | 'numberOfLines'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'textAlign'
  | 'value'
> & {
  /** Of the whole box. */
  style?: StyleProp<ViewStyle>;
  color?: string;
  fontSize?: number;
  /** "search" shows a glyph at the left, any other text the room for it. */
  icon?: string;
  clearButton?: boolean;
  searchButton?: boolean;
  searchButtonColor?: string;
  /** The user has left the box, or pressed the search button. */
  onEndEditing?: (text: string) => void;
  onClearText?: () => void;
};

const GLYPH_WIDTH = 36;

/** A bordered text box with buttons that clear it and search. Its placeholder is its name if it has no other. */
export function TLTextInput({
  style,
  value,
  defaultValue = '',
  color,
  fontSize,
  textAlign,
  placeholderTextColor,
  icon,
  clearButton = true,
  searchButton = true,
  searchButtonColor,
  editable = true,
  onBlur,
  onChangeText,
  onEndEditing,
  onClearText,
  ...input
}: TLTextInputProps) {
  const {t} = useTranslation('components');
  const {colors, colorScheme, fontSizes} = useAppTheme();
  const box = useRef<TextInput>(null);
  const [own, setOwn] = useState({value, text: value ?? defaultValue});
  // Some callers empty the box with no value, which a text box alone would take for "keep what is there".
  if (own.value !== value) setOwn({value, text: value ?? ''});
  const text = value ?? own.text;

  // The last key and the blur may come together, before the box is drawn again.
  const latestText = useRef(text);
  useLayoutEffect(() => {
    latestText.current = text;
  }, [text]);
  const change = (next: string) => {
    latestText.current = next;
    setOwn({value, text: next});
    onChangeText?.(next);
  };

  const {height} = StyleSheet.flatten(style) ?? {};
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          minHeight: height === undefined ? TOUCH_TARGET : undefined,
          borderWidth: 1,
          borderColor: colors.PlaceholderTextColor,
          borderRadius: BORDER_RADIUS_SM,
        },
        style,
      ]}
    >
      <TextInput
        autoComplete="off"
        autoCorrect={false} // most texts are names and codes
        keyboardAppearance={colorScheme === 'dark' ? 'dark' : 'light'}
        {...useNumberPad(input.keyboardType)}
        {...input}
        ref={box}
        accessibilityLabel={
          input.accessibilityLabel ??
          (input.placeholder || (icon === 'search' ? t('text_input.search') : undefined))
        }
        value={text}
        editable={editable}
        placeholderTextColor={placeholderTextColor || colors.PlaceholderTextColor}
        onChangeText={change}
        onBlur={(event) => {
          onBlur?.(event);
          onEndEditing?.(latestText.current); // browsers have no other end of editing
        }}
        style={{
          flex: 1,
          minWidth: 0,
          paddingVertical: input.multiline ? DEFAULT_MARGIN : 0,
          paddingLeft: icon ? GLYPH_WIDTH : DEFAULT_MARGIN,
          paddingRight: clearButton ? 0 : DEFAULT_MARGIN,
          textAlign,
          fontSize,
          color: color || colors.LabelColor,
          opacity: editable ? 1 : 0.5,
          outlineStyle: 'solid',
          outlineWidth: 0, // a browser would draw a second frame inside ours
        }}
      />
      {icon ? (
        // It lies on the text box, so that a tap on the glyph begins the typing too.
        <View style={[glyphBox, {position: 'absolute', left: 0, top: 0, bottom: 0, pointerEvents: 'none'}]}>
          {icon === 'search' && <SearchIcon size={fontSizes.lg} color={colors.PlaceholderTextColor} />}
        </View>
      ) : null}
      {clearButton &&
        (text && editable ? (
          <GlyphButton
            Icon={CloseCircleOIcon}
            name={t('text_input.clear')}
            size={fontSizes.md}
            color={colors.PlaceholderTextColor}
            onPress={() => {
              change('');
              onClearText?.();
            }}
          />
        ) : (
          <View style={glyphBox} />
        ))}
      {searchButton && value ? (
        <GlyphButton
          Icon={SearchIcon}
          name={t('text_input.search')}
          size={fontSizes.lg}
          color={searchButtonColor || color || colors.LabelColor}
          onPress={() => {
            if (box.current?.isFocused()) box.current.blur();
            else onEndEditing?.(value);
          }}
        />
      ) : null}
    </View>
  );
}

const glyphBox = {width: GLYPH_WIDTH, alignItems: 'center', justifyContent: 'center'} as const;

/** In a browser a click would take the focus from the text box before the button is pressed; phones leave it there. */
export const leaveFocus = Platform.OS === 'web' && {onMouseDown: (event: Event) => event.preventDefault()};

type GlyphButtonProps = {
  Icon: ComponentType<{size: number; color: string}>;
  name: string;
  size: number;
  color: string;
  onPress: () => void;
};

function GlyphButton({Icon, name, size, color, onPress}: GlyphButtonProps) {
  return (
    <LowPressable
      height={size}
      beside={(TOUCH_TARGET - GLYPH_WIDTH) / 2}
      {...leaveFocus}
      role="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={({pressed}) => [glyphBox, {opacity: pressed ? 0.5 : 1}]}
    >
      <Icon size={size} color={color} />
    </LowPressable>
  );
}
