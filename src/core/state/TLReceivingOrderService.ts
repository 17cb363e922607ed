import {useMutation} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';
import {createHTTPTask} from '../net/createHTTPTask';
import {mergeParams} from '../net/mergeParams';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {EventEmitter} from '../util/EventEmitter';
import {createServiceHook} from './createServiceHook';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';

/** Whether the user takes production tasks now, as far as the app knows: the server keeps it. */
class ReceivingOrderService extends EventEmitter<{updated: void}> {
  private held = false;
  private latest = 0;

  get isReceivingOrder() {
    return this.held;
  }

  set isReceivingOrder(value: boolean) {
    this.latest++;
    this.held = value;
    this.emit('updated');
  }

  /** An answer that the user's own start or stop has overtaken is dropped. */
  async ask() {
    const turn = ++this.latest;
    const answer = await createHTTPTask(
      ServerEndpoints.queryReceivingOrderStatus,
      undefined,
      'get',
    ).promise.catch(() => 'N');
    if (turn === this.latest) this.isReceivingOrder = answer === 'Y';
  }
}

export const TLReceivingOrderService = new ReceivingOrderService();

/** Follows the status without asking: for what stands beside something that has asked. */
export const useHeldReceivingOrder = createServiceHook(
  TLReceivingOrderService,
  'updated',
  () => TLReceivingOrderService.isReceivingOrder,
);

/** Asks the server once, when the screen that shows it opens. */
export function useIsReceivingOrder() {
  useEffect(() => void TLReceivingOrderService.ask(), []);
  return useHeldReceivingOrder();
}

/** Tells the server that the user starts ("Y") or stops ("N"); the caller then sets the service. */
export function useReceivingOrderStatusMutaion() {
  const running = useRef<Promise<unknown>>(undefined);
  return useMutation({
    mutationFn: (values: {stat: 'Y' | 'N'}) => {
      const staffer = {stafId: LoginDataServiceUtils.getStafferId()};
      // The second tap of two comes before the button is disabled: it waits for the same answer.
      running.current ??= createHTTPTask(
        ServerEndpoints.procstatOrExecutestatMutation,
        mergeParams(staffer, values),
      ).promise.finally(() => (running.current = undefined));
      return running.current;
    },
  });
}
