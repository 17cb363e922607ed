import {useId, useLayoutEffect, useRef, useState} from 'react';
import {Pressable, Text, View, type TextInputProps} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormItemContext} from '@/forms/rows/formItem';
import {TLFormItemErrorView} from '@/forms/rows/TLFormItemErrorView';
import {TLFormItemTextBox} from '@/forms/rows/TLFormItemTextBox';
import {useFormSubmit} from '@/forms/useFormSubmit';
import {useWiderSides} from '@/forms/useWiderSides';
import {AccountIcon, EyeIcon, EyeOffIcon, LockIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {AccountPasswordProps, FormFieldAccountPassword} from './FormFieldAccountPassword';

const ICON_BOX = {width: 46, height: 46, alignItems: 'center', justifyContent: 'center'} as const;

const boxProps: Record<AccountPasswordProps['contentType'], TextInputProps> = {
  account: {autoComplete: 'username'},
  password: {autoComplete: 'current-password', keyboardType: 'ascii-capable'},
  ip: {keyboardType: 'email-address'},
  port: {keyboardType: 'numeric'},
};

const icons = {account: AccountIcon, password: LockIcon, ip: undefined, port: undefined};

export function FormViewItemAccountPassword({
  formField,
  value = '',
  error,
  onChangeValue,
  onTouched,
  onLazyTextInputFocus,
  onLazyTextInputBlur,
}: FormViewItemProps<FormFieldAccountPassword>) {
  const {contentType, title = '', required, minLength = 0, placeholder, ...props} = formField.props;
  const {nextField, eventEmitter} = props;
  const submit = useFormSubmit();
  const {colors, fontSizes} = useAppTheme();
  const errorId = useId();
  const [isRevealed, setIsRevealed] = useState(false);
  const isRequired = required || minLength > 0;
  const Icon = icons[contentType];

  // The last key and the blur may come together, before the row is drawn again.
  const latestText = useRef(value);
  useLayoutEffect(() => {
    latestText.current = value;
  }, [value]);
  /** A submit waits for this: a listener may put another text into the field, such as a host without its port. */
  const endEditing = () => {
    const text = latestText.current;
    eventEmitter?.emit('data', text);
    onLazyTextInputBlur();
    onChangeValue(text);
    onTouched();
  };
  return (
    <FormItemContext value={{title, required: isRequired, error, errorId}}>
      <View style={{paddingHorizontal: useWiderSides(), paddingTop: DEFAULT_MARGIN, gap: DEFAULT_SPACE}}>
        <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
          {title}
          {isRequired && <Text style={{color: colorSchemeToColor('error', 500)}}> *</Text>}
        </Text>
        <View
          style={{
            flexDirection: 'row',
            borderWidth: 1,
            borderColor: colors.PlaceholderTextColor,
            borderRadius: BORDER_RADIUS_SM,
          }}
        >
          {Icon && (
            <View style={ICON_BOX}>
              <Icon size={fontSizes.xl} color={colors.LabelColor} />
            </View>
          )}
          <TLFormItemTextBox
            {...boxProps[contentType]}
            ref={formField.box}
            value={value}
            placeholder={placeholder}
            secureTextEntry={contentType === 'password' && !isRevealed}
            returnKeyType={nextField ? 'next' : 'done'}
            submitBehavior={nextField ? 'submit' : 'blurAndSubmit'}
            onSubmitEditing={nextField ? () => nextField.box.current?.focus() : submit}
            onFocus={() => onLazyTextInputFocus(endEditing)}
            onChangeText={(text) => {
              latestText.current = text;
              onChangeValue(text);
            }}
            onBlur={endEditing}
            style={{
              flex: 1,
              minWidth: 0,
              height: ICON_BOX.height,
              paddingHorizontal: Icon ? 0 : DEFAULT_MARGIN,
              color: colors.LabelColor,
            }}
          />
          {contentType === 'account' && <View style={ICON_BOX} />}
          {contentType === 'password' && (
            <RevealToggle isRevealed={isRevealed} onPress={() => setIsRevealed(!isRevealed)} />
          )}
        </View>
        <TLFormItemErrorView error={error} containerStyle={{borderRadius: BORDER_RADIUS_SM}} />
      </View>
    </FormItemContext>
  );
}

function RevealToggle({isRevealed, onPress}: {isRevealed: boolean; onPress: () => void}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="switch"
      aria-checked={isRevealed}
      accessibilityLabel={t('form_view.show_password')}
      onPress={onPress}
      style={ICON_BOX}
    >
      {isRevealed ? (
        <EyeIcon size={fontSizes.xl} color={colorSchemeToColor('primary', 500)} />
      ) : (
        <EyeOffIcon size={fontSizes.xl} color={colors.LabelColor} />
      )}
    </Pressable>
  );
}
