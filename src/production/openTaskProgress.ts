import type {AppNavigation} from '@/core/navigation/routes';

type ProducedOrder = {billId?: number; billCode?: string; wcId?: number; wcName?: string};

/** Shows how far an order has been made: at one work centre where that is known, else at all of them. */
export function openTaskProgress(
  navigation: AppNavigation,
  {billId = 0, billCode = '', wcId, wcName}: ProducedOrder,
) {
  const workCenter = wcId ? {id: wcId, wcName: wcName ?? ''} : undefined;
  navigation.navigate('CheckTaskProgress', {billId, billCode, workCenter});
}
