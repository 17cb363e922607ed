import {Platform, ScrollView} from 'react-native';
import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';
import {TLErrorMessage} from '../TLErrorMessage';
import {TLRefreshControl} from './TLRefreshControl';

type ScreenLoadingViewProps = {isLoading: boolean; error?: unknown; onRefresh: () => void};

/** Stands in for a screen until its record is there. After a failure the user pulls it to try again. */
export function ScreenLoadingView({isLoading, error, onRefresh}: ScreenLoadingViewProps) {
  if (!isLoading && !error) return null;
  return (
    <ScrollView
      contentContainerStyle={{flexGrow: 1}}
      refreshControl={<TLRefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
    >
      <TLErrorMessage error={error} onRetry={isLoading ? undefined : onRefresh} />
      {/* A browser doesn't show that it refreshes. */}
      {Platform.OS === 'web' && isLoading && <SimpleScreenLoadingView />}
    </ScrollView>
  );
}
