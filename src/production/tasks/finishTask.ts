import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {RenWuModel} from './RenWuModel';

/** Completes a task of the user, with the paths of up to three photos on the server. */
export function finishTask(task: RenWuModel, photos: readonly string[] = []) {
  const {endPoint, params} = getFinishRequest(task, photos);
  return createHTTPTask(endPoint, params);
}

export const getFinishRequest = (
  {id}: RenWuModel,
  [imgBig = '', imgBigB = '', imgBigC = '']: readonly string[] = [],
) => ({
  endPoint: ServerEndpoints.woDeRenWuWanGong,
  params: {...RequestParamsUtils.getPCAddressParams(), taskIds: String(id), imgBig, imgBigB, imgBigC},
});
