import type {QueryKey} from '@tanstack/react-query';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';

type Row<Value> = {onChangeValue: (value: Value | undefined) => void; onTouched: () => void};

/**
 * For rows whose value another screen hands back under `queryKey`: with that, the user is done with the row. So he is
 * when he takes the value away, which is for the function that this gives.
 */
export function useChosenValue<Value>(queryKey: QueryKey, {onChangeValue, onTouched}: Row<Value>) {
  const choose = (value: Value | undefined) => {
    onChangeValue(value);
    onTouched();
  };
  useScreenCallbackData<Value>(queryKey, choose);
  return choose;
}
