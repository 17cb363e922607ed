import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSolid} from '../buttons/TLButtonSolid';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';

type TLModalDefaultFooter2Props = {
  cancelButtonTitle?: string;
  confirmButtonTitle?: string;
  confirmButtonDisabled?: boolean;
  onPressCancelButton?: () => void;
  onPressConfirmButton?: () => void;
};

/** Two buttons at the right: cancel, then confirm. */
export function TLModalDefaultFooter2({
  cancelButtonTitle,
  confirmButtonTitle,
  confirmButtonDisabled,
  onPressCancelButton,
  onPressConfirmButton,
}: TLModalDefaultFooter2Props) {
  const {t} = useTranslation('components');
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'flex-end',
        gap: DEFAULT_MARGIN,
        padding: DEFAULT_MARGIN,
      }}
    >
      <TLButtonSubtle
        colorScheme="muted"
        title={cancelButtonTitle || t('modal.cancel')}
        onPress={onPressCancelButton}
        containerStyle={{flexShrink: 1}}
      />
      <TLButtonSolid
        title={confirmButtonTitle || t('modal.confirm')}
        disabled={confirmButtonDisabled}
        onPress={onPressConfirmButton}
        containerStyle={{flexShrink: 1}}
      />
    </View>
  );
}
