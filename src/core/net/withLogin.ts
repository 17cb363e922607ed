import {t} from '@/i18n/translate';
import {TLLoginStatusService} from '../state/TLLoginStatusService';
import {TLTokenService} from '../state/TLTokenService';
import {LoginRefusal, TLHTTPService} from './TLHTTPService';

/** Logs in again, or sets the login status that follows. It gets the refusal that told of the login's end, if any. */
type Renewal = (refusal?: LoginRefusal) => Promise<void>;

let logInAgain: Renewal = async () => {};
let renewal: Promise<void> | undefined;

/** The app says at its start how it logs in again: here below nobody knows the account. */
export function setLoginRenewal(how: Renewal) {
  logInAgain = how;
}

/** All who find the login ended at the same time share one new login. */
export function renewLogin(refusal?: LoginRefusal) {
  renewal ??= logInAgain(refusal).finally(() => (renewal = undefined));
  return renewal;
}

/**
 * Sends a request for which one must be logged in. When the token has expired it waits for the next one. What the
 * server refuses for the login's sake was not carried out: it is sent once more after a new login.
 */
export async function withLogin<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const {status} = TLLoginStatusService;
  if (status !== 'login' && status !== 'invalidToken') return send();
  const {session} = TLHTTPService;
  /** The login of this request has ended. It must not be sent in the name of the next user. */
  const isOver = () => TLLoginStatusService.status !== 'login' || session !== TLHTTPService.session;

  if (renewal || TLTokenService.getStatus() === 'expired') {
    await renewLogin();
    if (isOver()) throw new LoginRefusal(t('business:http_service.login_changed'), 401);
  }
  const {token} = TLTokenService;
  try {
    return await send();
  } catch (error) {
    if (!(error instanceof LoginRefusal) || isOver()) throw error;
    if (renewal || token === TLTokenService.token) await renewLogin(error);
    // Without a new token the login is over, or still good: then the refusal was meant for this request alone.
    if (isOver() || token === TLTokenService.token) throw error;
    return send();
  }
}
