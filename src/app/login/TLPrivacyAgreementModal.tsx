import {Pressable, Text} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLModal} from '@/ui/modals/TLModal';
import {TLModalDefaultFooter2} from '@/ui/modals/TLModalDefaultFooter2';
import {TLModalDefaultHeader} from '@/ui/modals/TLModalDefaultHeader';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

type TLPrivacyAgreementModalProps = {
  isOpen: boolean;
  onClose: () => void;
  onAgree: () => void;
  /** The user goes to read the policy. */
  onCheck: () => void;
};

/** Asks for agreement to the privacy policy. */
export function TLPrivacyAgreementModal({isOpen, onClose, onAgree, onCheck}: TLPrivacyAgreementModalProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const title = t('privacy_agreement_modal.title');
  const readPolicy = () => {
    onCheck();
    navigation.navigate('PrivacyPolicy');
  };
  return (
    <TLModal
      visible={isOpen}
      title={title}
      showContentStyle
      onRequestClose={onClose}
      renderHeader={() => <TLModalDefaultHeader title={title} />}
      renderBody={() => (
        <Pressable
          role="link"
          onPress={readPolicy}
          style={{margin: DEFAULT_SPACE, padding: DEFAULT_SPACE, borderRadius: BORDER_RADIUS_SM}}
        >
          <Text style={{fontSize: fontSizes.md, color: colors.LabelColor}}>
            {t('privacy_agreement_modal.read_full_policy')}
            <Text style={{color: colorSchemeToColor('primary', 500)}}>
              {t('privacy_agreement_modal.policy_link')}
            </Text>
            {t('privacy_agreement_modal.understand_details')}
          </Text>
        </Pressable>
      )}
      renderFooter={() => (
        <TLModalDefaultFooter2
          cancelButtonTitle={t('privacy_agreement_modal.disagree')}
          confirmButtonTitle={t('privacy_agreement_modal.agree_and_continue')}
          onPressCancelButton={onClose}
          onPressConfirmButton={onAgree}
        />
      )}
    />
  );
}
