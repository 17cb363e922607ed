import {Platform, ScrollView} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';
import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';
import {TLErrorMessage} from '../TLErrorMessage';
import {TLRefreshControl} from './TLRefreshControl';

type ScreenLoadingViewProps = {isLoading: boolean; error?: unknown; onRefresh: () => void};

/** Stands in for a screen until its record is there. After a failure the user pulls it to try again. */
export function ScreenLoadingView({isLoading, error, onRefresh}: ScreenLoadingViewProps) {
  const {t} = useTranslation('components');
  if (!isLoading && !error) return null;
  return (
    <ScrollView
      contentContainerStyle={{flexGrow: 1}}
      refreshControl={<TLRefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
    >
      <TLErrorMessage error={error} />
      {/* A browser can neither be pulled nor shows that it refreshes. */}
      {Platform.OS === 'web' &&
        (isLoading ? (
          <SimpleScreenLoadingView />
        ) : (
          <TLButtonSubtle
            colorScheme="primary"
            title={t('screen_loading_view.retry')}
            onPress={onRefresh}
            containerStyle={{alignSelf: 'center', paddingHorizontal: 2 * DEFAULT_MARGIN}}
          />
        ))}
    </ScrollView>
  );
}
