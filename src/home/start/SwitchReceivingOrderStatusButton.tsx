import {useIsReceivingOrder, useReceivingOrderStatusMutaion} from '@/core/state/TLReceivingOrderService';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {useToast} from '@/ui/toasts/useToast';

/** Lets a production worker start and stop taking tasks. */
export function SwitchReceivingOrderStatusButton() {
  const {t} = useTranslation('components');
  const toast = useToast();
  const isReceivingOrder = useIsReceivingOrder();
  const {mutate, isPending} = useReceivingOrderStatusMutaion();
  const turn = () =>
    mutate({stat: isReceivingOrder ? 'N' : 'Y'}, {onError: (error) => toast.showError(error)});
  return (
    <TLButtonSubtle
      key={String(isReceivingOrder)} // or a slow double click would take back what its first click has done
      size="sm"
      colorScheme={isReceivingOrder ? 'muted' : 'success'}
      title={t(isReceivingOrder ? 'order_status.stop_receiving' : 'order_status.start_receiving')}
      disabled={isPending}
      onPress={turn}
    />
  );
}
