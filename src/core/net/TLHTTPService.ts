import {t} from '@/i18n/translate';
import {SimpleHTTPError, SimpleHTTPService, type HTTPAnswer} from './SimpleHTTPService';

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

/** Only a gateway says so, and some in the server's own form: it has had no good answer from the server behind it. */
const isLostBehindGateway = (status: number) => status === 502 || status === 504;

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
    if (!isEnvelope(body)) {
      if (ok) throw new Error(t('business:http_service.answer_lost'));
      const message = statusText || `HTTP ${status}`;
      // A gateway's error page tells nothing of what the server behind it has done.
      throw status < 500 ? new GatewayRefusal(message, status) : new Error(message);
    }
    const {code, msg, data} = body;
    if (ok && isSuccess(code)) return data;
    const message = msg || statusText || `HTTP ${status}`;
    if (isLostBehindGateway(status)) throw new Error(message);
    // Inside an answer that went through, the same codes speak of something else than the login.
    throw !ok && isFromOwnServer ? toRefusal(message, code) : new SimpleHTTPError(message, code);
  }
}

/** The one way to the company's server. */
export const TLHTTPService = new HTTPService();
