import type {HTTPTask} from '../net/SimpleHTTPService';

/** The data of a request that is given up together with its query: when nobody looks at it any more. */
export function untilAborted<Data>({promise, canceler}: HTTPTask<Data>, signal: AbortSignal) {
  signal.addEventListener('abort', canceler);
  return promise;
}
