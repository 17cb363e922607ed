import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';

type TLModalDefaultFooterProps = {buttonTitle?: string; onPressButton?: () => void};

/** One button at the right. */
export function TLModalDefaultFooter({buttonTitle, onPressButton}: TLModalDefaultFooterProps) {
  const {t} = useTranslation('components');
  return (
    <View style={{flexDirection: 'row', justifyContent: 'flex-end', padding: DEFAULT_MARGIN}}>
      <TLButtonSubtle
        colorScheme="muted"
        title={buttonTitle || t('modal.confirm')}
        onPress={onPressButton}
        containerStyle={{flexShrink: 1}}
      />
    </View>
  );
}
