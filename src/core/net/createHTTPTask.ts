import {t} from '@/i18n/translate';
import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import {TLTallySetService} from '../state/TLTallySetService';
import {mergeParams} from './mergeParams';
import type {HTTPMethod, HTTPOptions, HTTPTask, Params} from './SimpleHTTPService';
import {TLHTTPService} from './TLHTTPService';
import {withLogin} from './withLogin';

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
  const flagged = method === 'post' && !(params instanceof FormData);
  const loginFields = flagged && Object.fromEntries(flags.map((flag) => [flag, flagValues[flag]()]));
  const body = loginFields ? mergeParams(loginFields, params) : params;

  let task: HTTPTask<Data> | undefined;
  let isCancelled = false;
  const send = async () => {
    if (isCancelled) throw new Error(t('business:errors.cancelled'));
    task = TLHTTPService.request<Data>(url, body, method, options);
    return task.promise;
  };
  const canceler = () => {
    isCancelled = true;
    task?.canceler();
  };
  // Full addresses need no login: a server is verified and logged in to by them.
  return {promise: url.startsWith('/') ? withLogin(send) : send(), canceler};
}
