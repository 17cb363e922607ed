import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import {TLLoginStatusService} from '../state/TLLoginStatusService';
import {TLTallySetService} from '../state/TLTallySetService';
import {TLTokenService} from '../state/TLTokenService';
import {mergeParams} from './mergeParams';
import type {HTTPMethod, HTTPOptions, HTTPTask, Params} from './SimpleHTTPService';
import {TLHTTPService} from './TLHTTPService';

/** What most POST bodies tell of the login besides the caller's own parameters. */
const flagValues = {
  sysCode: () => LoginDataServiceUtils.getSysCode(),
  userId: () => LoginDataServiceUtils.getUserId(),
  tallySetIds: () => TLTallySetService.activeTallySet.map(({id}) => id).join(','),
};
export type Flag = keyof typeof flagValues;

/** Every request to the server starts here. `url` is a path of `ServerEndpoints`, or a full address. */
export function createHTTPTask<Data = unknown>(
  url: string,
  params?: Params | FormData,
  method: HTTPMethod = 'post',
  flags: Flag[] = ['sysCode', 'userId', 'tallySetIds'],
  options?: HTTPOptions,
): HTTPTask<Data> {
  if (TLTokenService.getStatus() === 'expired') TLLoginStatusService.status = 'invalidToken';
  const flagged = method === 'post' && !(params instanceof FormData);
  const loginFields = flagged && Object.fromEntries(flags.map((flag) => [flag, flagValues[flag]()]));
  return TLHTTPService.request(url, loginFields ? mergeParams(loginFields, params) : params, method, options);
}
