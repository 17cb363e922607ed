import {Text, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemErrorView} from '@/forms/rows/TLFormItemErrorView';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLCheckBox} from '@/ui/rows/TLCheckBox';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormFieldLoginCheckBoxes, LoginCheckBoxes} from './FormFieldLoginCheckBoxes';

const NOTHING_CHECKED = {isCheckRememberAccount: false, isCheckPrivacyAgreement: false};

export function FormViewItemLoginCheckBoxes({
  value = NOTHING_CHECKED,
  error,
  onChangeValue,
}: FormViewItemProps<FormFieldLoginCheckBoxes>) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const agree = t('form_view.login_checkboxes.agree');
  const policy = t('form_view.login_checkboxes.privacy_policy');
  const boxOf = (name: keyof LoginCheckBoxes) => ({
    isChecked: value[name],
    onPress: () => onChangeValue({...value, [name]: !value[name]}),
  });
  return (
    <View style={{paddingHorizontal: useWiderSides(), paddingTop: DEFAULT_SPACE}}>
      <TLCheckBox {...boxOf('isCheckRememberAccount')}>
        {t('form_view.login_checkboxes.remember_account')}
      </TLCheckBox>
      {/* The link stands beside the box, not in it: a screen reader couldn't reach it there. */}
      <View style={{flexDirection: 'row', alignItems: 'center'}}>
        <TLCheckBox {...boxOf('isCheckPrivacyAgreement')} accessibilityLabel={agree + policy}>
          {agree}
        </TLCheckBox>
        <Text
          role="link"
          onPress={() => navigation.navigate('PrivacyPolicy')}
          style={{
            flexShrink: 1,
            paddingVertical: DEFAULT_MARGIN,
            fontSize: fontSizes.sm,
            color: colorSchemeToColor('primary', 500),
          }}
        >
          {policy}
        </Text>
      </View>
      <TLFormItemErrorView error={error} containerStyle={{borderRadius: BORDER_RADIUS_SM}} />
    </View>
  );
}
