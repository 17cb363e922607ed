import {SimpleScreenLoadingView} from '../SimpleScreenLoadingView';

/** The spinner of a plain list, until its rows are there. */
export function TLDefaultListInitialLoadingIndicator({isInitialLoading}: {isInitialLoading?: boolean}) {
  return isInitialLoading ? <SimpleScreenLoadingView /> : null;
}
