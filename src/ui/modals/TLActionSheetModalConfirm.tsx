import {Text, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonOutline} from '../buttons/TLButtonOutline';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';
import {useAppTheme} from '../theme/useAppTheme';
import {TLActionSheetModal} from './TLActionSheetModal';
import {useSheetChoice} from './useSheetChoice';

type TLActionSheetModalConfirmProps = {
  visible: boolean;
  title?: string;
  desc?: string;
  onRequestClose: (visible: false) => void;
  /** The confirmed step. It runs once the sheet has gone. */
  onPressConfirm: () => void;
};

/** Asks whether to take one step: log out, or let the system ask for a permission. */
export function TLActionSheetModalConfirm({
  visible,
  title,
  desc,
  onRequestClose,
  onPressConfirm,
}: TLActionSheetModalConfirmProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {choose, onDismiss} = useSheetChoice(onRequestClose);
  return (
    <TLActionSheetModal
      visible={visible}
      title={title || desc}
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
    >
      {title || desc ? (
        <View style={{gap: DEFAULT_SPACE}}>
          {title ? (
            <Text
              role="heading"
              style={{fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.LabelColor}}
            >
              {title}
            </Text>
          ) : null}
          {desc ? (
            <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>{desc}</Text>
          ) : null}
        </View>
      ) : null}
      <TLButtonSubtle
        title={t('action_sheet_modal.confirm')}
        containerStyle={{minHeight: TOUCH_TARGET}}
        onPress={() => choose(onPressConfirm)}
      />
      <TLButtonOutline
        colorScheme="muted"
        title={t('action_sheet_modal.cancel')}
        containerStyle={{minHeight: TOUCH_TARGET}}
        onPress={() => onRequestClose(false)}
      />
    </TLActionSheetModal>
  );
}
