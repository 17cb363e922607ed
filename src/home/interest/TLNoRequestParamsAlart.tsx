import {View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {TLErrorMessage} from '@/ui/TLErrorMessage';

/** Stands where a counter has no list to ask for. */
export function TLNoRequestParamsAlart() {
  const {t} = useTranslation('screens');
  return (
    <View style={{flex: 1}}>
      <TLErrorMessage error={t('interest_screen.no_request_params')} />
    </View>
  );
}
