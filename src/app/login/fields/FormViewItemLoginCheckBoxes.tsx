import {Text, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLCheckBox} from '@/ui/rows/TLCheckBox';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import type {FormFieldLoginCheckBoxes, LoginCheckBoxes} from './FormFieldLoginCheckBoxes';

const NOTHING_CHECKED = {isCheckRememberAccount: false, isCheckPrivacyAgreement: false};

export function FormViewItemLoginCheckBoxes({
  value = NOTHING_CHECKED,
  error,
  onChangeValue,
}: FormViewItemProps<FormFieldLoginCheckBoxes>) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  const boxOf = (name: keyof LoginCheckBoxes) => ({
    isChecked: value[name],
    onPress: () => onChangeValue({...value, [name]: !value[name]}),
  });
  return (
    <View style={{paddingHorizontal: useWiderSides(), paddingTop: DEFAULT_SPACE}}>
      <TLCheckBox {...boxOf('isCheckRememberAccount')}>
        {t('form_view.login_checkboxes.remember_account')}
      </TLCheckBox>
      <TLCheckBox {...boxOf('isCheckPrivacyAgreement')}>
        {t('form_view.login_checkboxes.agree')}
        <Text
          role="link"
          onPress={() => navigation.navigate('PrivacyPolicy')}
          style={{color: colorSchemeToColor('primary', 500)}}
        >
          {t('form_view.login_checkboxes.privacy_policy')}
        </Text>
      </TLCheckBox>
      <TLErrorMessage error={error} containerStyle={{borderRadius: BORDER_RADIUS_SM}} />
    </View>
  );
}
