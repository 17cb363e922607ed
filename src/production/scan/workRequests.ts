import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {announceWork} from '@/core/notifications/announceDocument';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';

const requests = {
  start: ['/v1/api/scan/code/start/work', {eventType: 'MAKE'}],
  complete: [ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong, {eventType: 'COMP', mode: 'WC', itemIdStr: ''}],
  reverse: [ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong, {eventType: 'UNCOMP', mode: 'WC', itemIdStr: ''}],
} as const;

/** Starts or completes all that a work centre has to do for an order, or takes the completion back. */
export async function sendWork(action: keyof typeof requests, billId: number, wcId: number) {
  const [endPoint, params] = requests[action];
  const body = {billId, wcId, ...params, ...RequestParamsUtils.getPCAddressParams()};
  await createHTTPTask(endPoint, body).promise;
  announceWork({id: billId});
}
