import {t} from '@/i18n/translate';
import {SimpleHTTPError, SimpleHTTPService, type HTTPAnswer} from './SimpleHTTPService';
import {TimeOut} from './withTimeLimit';

/** The body of every answer of the server. */
type ResponseEnvelope = {code: number; msg?: string; data?: unknown};

/** The server restarted, or the account logged in elsewhere. */
export const LOGGED_OUT = 10002;
const TOKEN_IS_VOID = 401;

/** A refusal that speaks of the login, not of what was asked. */
export class LoginRefusal extends SimpleHTTPError {}

/** Refused on the way, by a gateway that lets no more through, say. Nothing was done, but the server has said nothing. */
class GatewayRefusal extends SimpleHTTPError {}

export const isServersRefusal = (error: unknown) =>
  error instanceof SimpleHTTPError && !(error instanceof GatewayRefusal);

/** The error for a refusal that came with an HTTP status of its own. */
export function toRefusal(message: string, code: number) {
  const isAboutLogin = code === LOGGED_OUT || code === TOKEN_IS_VOID;
  return isAboutLogin ? new LoginRefusal(message, code) : new SimpleHTTPError(message, code);
}

const isSuccess = (code: number) => code >= 200 && code <= 299;

const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

const isEnvelope = (body: unknown): body is ResponseEnvelope =>
  typeof body === 'object' && body !== null && 'code' in body;

class HTTPService extends SimpleHTTPService {
  hasToken = false;

  constructor() {
    super(15_000);
  }

  resetWithBaseURLAndToken(baseURL: string, token?: string) {
    this.hasToken = Boolean(token);
    this.reset({baseURL, headers: token ? {Authorization: `Bearer ${token}`} : {}});
  }

  /** The same login goes on with another token: answers that are still on their way arrive. */
  renewToken(baseURL: string, token: string) {
    this.change({baseURL, headers: {Authorization: `Bearer ${token}`}});
  }

  protected override getData({ok, status, statusText, body, isFromOwnServer}: HTTPAnswer) {
    const envelope = isEnvelope(body) ? body : undefined;
    if (ok && !envelope) throw new Error(t('business:http_service.answer_lost'));
    if (ok && envelope && isSuccess(envelope.code)) return envelope.data;
    const message = envelope?.msg || statusText || `HTTP ${status}`;
    // A gateway's error tells nothing of what the server behind it has done. Some come in the server's own form.
    if (status === GATEWAY_TIMEOUT) throw new TimeOut(message);
    if (status === BAD_GATEWAY || (status >= 500 && !envelope)) throw new Error(message);
    if (!envelope) throw new GatewayRefusal(message, status);
    // Inside an answer that went through, the same codes speak of something else than the login.
    throw !ok && isFromOwnServer
      ? toRefusal(message, envelope.code)
      : new SimpleHTTPError(message, envelope.code);
  }
}

/** The one way to the company's server. */
export const TLHTTPService = new HTTPService();
