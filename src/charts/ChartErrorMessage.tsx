import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {TLErrorMessage} from '@/ui/TLErrorMessage';

/** Between a chart's title, which has room below it, and its figures. */
export function ChartErrorMessage({error}: {error: unknown}) {
  return (
    <TLErrorMessage
      error={error}
      containerStyle={{
        marginHorizontal: DEFAULT_MARGIN,
        marginBottom: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
      }}
    />
  );
}
