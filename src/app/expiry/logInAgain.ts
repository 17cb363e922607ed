import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HTTPOptions} from '@/core/net/SimpleHTTPService';
import {isServersRefusal, LOGGED_OUT, TLHTTPService, type LoginRefusal} from '@/core/net/TLHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {leaveLogin} from '@/core/state/logout';
import {TLLoginStatusService, type LoginStatus} from '@/core/state/TLLoginStatusService';
import {t} from '@/i18n/translate';
import {NoSameLoginError} from '../login/loginErrors';
import {LoginUtils} from '../login/LoginUtils';
import {loadAccount} from '../login/savedLogin';

const MINUTE = 60_000;

/** In milliseconds: so long somebody at work, who hasn't asked for a new login, waits for a silent server. */
const SILENT_PATIENCE = 5000;

let lastSilentLogin = 0;

/** Logs in as the same user. */
export async function logInAgain(options?: HTTPOptions) {
  const {host, port} = LoginDataServiceUtils.getServerInfo() ?? {};
  const {account, password} = await loadAccount();
  if (!host || !port || !account || !password) {
    throw new NoSameLoginError(t('screens:offline_screen.login_info_not_found'));
  }
  await LoginUtils.renewLogin(host, port, account, password, options);
}

/** Renews the login under the open screens. Only a refused login leads away from them, to the login screen. */
export async function logInSilently(refusal?: LoginRefusal) {
  const {session} = TLHTTPService;
  const status = await tryToRenew(refusal);
  if (session !== TLHTTPService.session) return; // the user has logged out meanwhile
  if (status === 'logout') leaveLogin();
  else TLLoginStatusService.status = status;
}

async function tryToRenew(refusal?: LoginRefusal): Promise<LoginStatus> {
  // Two phones with one account would throw each other out for ever: the user decides.
  if (refusal?.code === LOGGED_OUT) return 'offline';
  if (refusal && (await isTokenGood())) return 'login';
  if (Math.abs(Date.now() - lastSilentLogin) < MINUTE) return 'offline';
  lastSilentLogin = Date.now();
  try {
    await logInAgain({timeout: SILENT_PATIENCE});
    return 'login';
  } catch (error) {
    if (isServersRefusal(error) || error instanceof NoSameLoginError) return 'logout';
    if (refusal || TLLoginStatusService.status !== 'login') return 'offline';
    // Only the phone's clock has ended the login. Without a connection, what is open stays in sight until the next try.
    lastSilentLogin = 0;
    return 'login';
  }
}

/** Some servers refuse a single path with the words for a void token. The settings are there for every login. */
function isTokenGood() {
  const params = {sysCode: LoginDataServiceUtils.getSysCode()};
  return TLHTTPService.request(ServerEndpoints.querySystemConfig, params, 'get').promise.then(
    () => true,
    () => false,
  );
}
