import {useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {Pressable, Text, View} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {FormViewItemProps} from '@/forms/FormField';
import {useWiderSides} from '@/forms/useWiderSides';
import {useTranslation} from '@/i18n/useTranslation';
import {CheckBoxIcon} from '@/ui/icons/CheckBoxIcon';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import type {FormFieldLoginCheckBoxes, LoginCheckBoxes} from './FormFieldLoginCheckBoxes';

const NOTHING_CHECKED = {isCheckRememberAccount: false, isCheckPrivacyAgreement: false};

export function FormViewItemLoginCheckBoxes({
  value = NOTHING_CHECKED,
  error,
  onChangeValue,
}: FormViewItemProps<FormFieldLoginCheckBoxes>) {
  const {t} = useTranslation('components');
  const navigation = useNavigation<AppNavigation>();
  const boxOf = (name: keyof LoginCheckBoxes) => ({
    isChecked: value[name],
    onPress: () => onChangeValue({...value, [name]: !value[name]}),
  });
  return (
    <View style={{paddingHorizontal: useWiderSides(), paddingTop: DEFAULT_SPACE}}>
      <CheckBox {...boxOf('isCheckRememberAccount')}>
        {t('form_view.login_checkboxes.remember_account')}
      </CheckBox>
      <CheckBox {...boxOf('isCheckPrivacyAgreement')}>
        {t('form_view.login_checkboxes.agree')}
        <Text
          role="link"
          onPress={() => navigation.navigate('PrivacyPolicy')}
          style={{color: colorSchemeToColor('primary', 500)}}
        >
          {t('form_view.login_checkboxes.privacy_policy')}
        </Text>
      </CheckBox>
      <TLErrorMessage error={error} containerStyle={{borderRadius: BORDER_RADIUS_SM}} />
    </View>
  );
}

type CheckBoxProps = {isChecked: boolean; onPress: () => void; children: ReactNode};

function CheckBox({isChecked, onPress, children}: CheckBoxProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={{
        alignSelf: 'flex-start',
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        paddingRight: DEFAULT_MARGIN,
      }}
    >
      <CheckBoxIcon isChecked={isChecked} />
      <Text style={{flexShrink: 1, fontSize: fontSizes.sm, color: colors.LabelColor}}>{children}</Text>
    </Pressable>
  );
}
