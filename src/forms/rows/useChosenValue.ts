import type {QueryKey} from '@tanstack/react-query';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';

type Row<Value> = {onChangeValue: (value: Value | undefined) => void; onTouched: () => void};

/**
 * For rows whose value another screen hands back under `queryKey`. Gives the function that sets the value from the row
 * itself, such as to clear it. Both ways count as a visit: from then on the row shows its error.
 */
export function useChosenValue<Value>(queryKey: QueryKey, {onChangeValue, onTouched}: Row<Value>) {
  const choose = (value: Value | undefined) => {
    onChangeValue(value);
    onTouched();
  };
  useScreenCallbackData<Value>(queryKey, choose);
  return choose;
}
