import {createServiceHook} from './createServiceHook';
import {StatefulService} from './StatefulService';

/**
 * "offline": the login can't go on by itself, and its screens wait below until the user restores it. "invalidToken":
 * the app starts with a login that has expired. One that expires later is renewed while the status stays "login".
 */
export type LoginStatus = 'login' | 'logout' | 'invalidToken' | 'offline';

/** Holds the one login status, on which the app's root switches its whole tree. */
class LoginStatusService extends StatefulService<LoginStatus | undefined> {
  constructor() {
    super(undefined);
  }

  get status() {
    return this.state;
  }

  set status(offered: LoginStatus | undefined) {
    const endsALogin = offered === 'offline' || offered === 'invalidToken';
    if (endsALogin && (this.state === 'logout' || this.state === 'offline')) return;
    this.state = offered;
  }
}

export const TLLoginStatusService = new LoginStatusService();

export const useLoginStatus = createServiceHook(
  TLLoginStatusService,
  'changed',
  () => TLLoginStatusService.status,
);
