import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';
import {TLErrorMessage} from '../TLErrorMessage';
import {TLNoData} from './TLNoData';

type TLListEmptyViewProps = {
  error?: unknown;
  onRetry?: () => void;
  isInitialLoading?: boolean;
  message?: string;
};

/** Says why a list has no rows: it failed, it is still loading, or there are none. */
export function TLListEmptyView({error, onRetry, isInitialLoading, message}: TLListEmptyViewProps) {
  if (error) return <TLErrorMessage error={error} onRetry={onRetry} />;
  if (isInitialLoading) return <SimpleScreenLoadingView />;
  return <TLNoData message={message} />;
}
