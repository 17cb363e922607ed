import {Image} from 'expo-image';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {TLHTTPService} from '../net/TLHTTPService';
import {TLLoginDataService} from './TLLoginDataService';
import {TLLoginStatusService} from './TLLoginStatusService';
import {TLReceivingOrderService} from './TLReceivingOrderService';

let latest: Promise<unknown> = Promise.resolve();

/**
 * The one way out of a login, whatever has ended it. It leads to the login screen at once, and never fails. The server
 * hears of it, but nobody waits for its answer.
 */
export function leaveLogin() {
  TLLoginStatusService.status = 'logout';
  if (TLHTTPService.hasToken) {
    TLHTTPService.request(ServerEndpoints.logout, {loginType: 'OLD'}, 'put').promise.catch(() => {});
    TLHTTPService.resetWithBaseURLAndToken('');
  }
  TLReceivingOrderService.isReceivingOrder = false;
  latest = latest.then(forgetLogin);
}

/** A new login waits for this, or the clean-up behind the login screen would take its data away. */
export function logoutHasFinished() {
  return latest;
}

/**
 * The next user may be from another company: none of this is for them. The server's address stays, and so do the
 * remembered account, what was searched for on this phone, and all choices, which are kept for each user.
 */
function forgetLogin() {
  return Promise.allSettled([TLLoginDataService.unload(), Image.clearMemoryCache(), Image.clearDiskCache()]);
}
