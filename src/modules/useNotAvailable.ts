import {useCallback} from 'react';
import {t} from '@/i18n/translate';
import {useToast} from '@/ui/toasts/useToast';

/** Says that this version of the app doesn't have what a press would open. */
export function useNotAvailable() {
  const toast = useToast();
  return useCallback(
    (name: string) =>
      toast.show({message: t('screens:workbench.not_available', {name}), type: 'normal', duration: 3000}),
    [toast],
  );
}
