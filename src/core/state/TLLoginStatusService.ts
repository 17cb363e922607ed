import {createServiceHook} from './createServiceHook';
import {StatefulService} from './StatefulService';

/** "offline": the server ended the login. "invalidToken": it expired. Both only ever follow "login". */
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
    if (endsALogin && this.state && this.state !== 'login') return;
    this.state = offered;
  }
}

export const TLLoginStatusService = new LoginStatusService();

export const useLoginStatus = createServiceHook(
  TLLoginStatusService,
  'changed',
  () => TLLoginStatusService.status,
);
