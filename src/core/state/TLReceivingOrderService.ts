import {useMutation} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';
import {createHTTPTask} from '../net/createHTTPTask';
import {OneWrite, outcomeOf} from '../net/OneWrite';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {EventEmitter} from '../util/EventEmitter';
import {createServiceHook} from './createServiceHook';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';

/** For who takes no tasks the server may write "N" or nothing. */
const askServer = async () =>
  (await createHTTPTask(ServerEndpoints.queryReceivingOrderStatus, undefined, 'get').promise) === 'Y';

/** Whether the user takes production tasks now, as far as the app knows: the server keeps it. */
class ReceivingOrderService extends EventEmitter<{updated: void}> {
  private held = false;
  private isAnswered = false;
  private latest = 0;

  get isReceivingOrder() {
    return this.held;
  }

  set isReceivingOrder(value: boolean) {
    this.latest++;
    this.held = value;
    this.isAnswered = true;
    this.emit('updated');
  }

  /** An answer that the user's own start or stop has overtaken is dropped. Without one the last known state holds. */
  async ask() {
    const turn = ++this.latest;
    this.isAnswered = false;
    await askServer().then(
      (isReceiving) => {
        if (turn === this.latest) this.isReceivingOrder = isReceiving;
      },
      () => {},
    );
  }

  /** For a screen that stays open after a question without an answer. */
  askAgain() {
    if (!this.isAnswered) void this.ask();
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

/** Tells the server that the user starts ("Y") or stops ("N"). What it accepts counts, also for who has left meanwhile. */
export function useReceivingOrderStatusMutaion() {
  const running = useRef<Promise<void>>(undefined);
  return useMutation({
    mutationFn: (values: {stat: 'Y' | 'N'}) => {
      // The second tap of two comes before the button is disabled: it waits for the same answer.
      running.current ??= turnReceiving(values).finally(() => (running.current = undefined));
      return running.current;
    },
  });
}

async function turnReceiving({stat}: {stat: 'Y' | 'N'}) {
  const isStart = stat === 'Y';
  const body = {stafId: LoginDataServiceUtils.getStafferId(), stat};
  await new OneWrite().send(
    () => createHTTPTask(ServerEndpoints.procstatOrExecutestatMutation, body).promise,
    async () => outcomeOf((await askServer()) === isStart),
  );
  TLReceivingOrderService.isReceivingOrder = isStart;
}
