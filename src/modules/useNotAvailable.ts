import {t} from '@/i18n/translate';
import {ToastService} from '@/ui/toasts/ToastService';
import {useToast} from '@/ui/toasts/useToast';

export const notAvailable = (name: string) => t('screens:workbench.not_available', {name});

/** Says that this version of the app doesn't have what a press would open. */
export function sayNotAvailable(name: string) {
  ToastService.show({message: notAvailable(name), type: 'normal', duration: 3000, placement: 'top'});
}

/** The same for components: the notice goes when another screen opens. */
export function useNotAvailable() {
  useToast();
  return sayNotAvailable;
}
