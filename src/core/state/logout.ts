import type {QueryClient} from '@tanstack/react-query';
import {Image} from 'expo-image';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {TLHTTPService} from '../net/TLHTTPService';
import {stored} from './stored';
import {TLLoginDataService} from './TLLoginDataService';
import {TLLoginStatusService} from './TLLoginStatusService';

let latest: Promise<void> = Promise.resolve();

/**
 * Ends the login on this phone; never fails. The server hears of it, but nobody waits for its answer. The token,
 * the server's address and the user's choices stay for the next login. The caller sets the login status.
 */
export function logout(client?: QueryClient) {
  if (TLHTTPService.hasToken) {
    TLHTTPService.request(ServerEndpoints.logout, {loginType: 'OLD'}, 'put').promise.catch(() => {});
    TLHTTPService.resetWithBaseURLAndToken('');
  }
  latest = latest.then(() => clearLogin(client));
  return latest;
}

/** Leads to the login screen at once. The clean-up goes on behind it. */
export function leaveLogin(client: QueryClient) {
  TLLoginStatusService.status = 'logout';
  void logout(client);
}

/** A new login waits for this, or a logout's clean-up would take its data away. */
export function logoutHasFinished() {
  return latest;
}

/** Forgets what the phone holds of the login; steps that fail are passed over. */
export async function clearLogin(client?: QueryClient, removeAccount = false) {
  await clearCache(client, removeAccount);
  await stored.homeSearchHistory.remove().catch(() => {}); // the next user may be from another company
  await TLLoginDataService.unload().catch(() => {});
}

export async function clearCache(client?: QueryClient, removeAccount = false) {
  client?.clear();
  await Promise.allSettled([
    ...(removeAccount ? [stored.account.remove(), stored.password.remove()] : []),
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
  ]);
}
