import {t} from '@/i18n/translate';
import {SimpleHTTPError, SimpleHTTPService, type HTTPAnswer} from './SimpleHTTPService';
import {TimeOut} from './withTimeLimit';

/** The body of every answer of the server. Some write the code as a text. */
type ResponseEnvelope = {code: number | string; msg?: string | null; data?: unknown};

/** The server restarted, or the account logged in elsewhere. */
export const LOGGED_OUT = 10002;
const TOKEN_IS_VOID = 401;

/** A refusal that speaks of the login, not of what was asked. */
export class LoginRefusal extends SimpleHTTPError {}

/** Refused on the way, by a gateway that lets no more through, say. Nothing was done, but the server has said nothing. */
class GatewayRefusal extends SimpleHTTPError {}

export const isServersRefusal = (error: unknown) =>
  error instanceof SimpleHTTPError && !(error instanceof GatewayRefusal);

const isSuccess = (code: number) => code >= 200 && code <= 299;

/** Inside an answer that went through, by its HTTP status, the codes about the login speak of something else. */
export function toRefusal(message: string, code: number, status: number) {
  const isAboutLogin = !isSuccess(status) && (code === LOGGED_OUT || code === TOKEN_IS_VOID);
  return isAboutLogin ? new LoginRefusal(message, code) : new SimpleHTTPError(message, code);
}

const TOO_MANY_REQUESTS = 429;
const BAD_GATEWAY = 502;
const UNAVAILABLE = 503;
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

  /** Tells a refusal from a lost answer. */
  protected override getData({ok, status, statusText, body, isFromOwnServer}: HTTPAnswer) {
    const envelope = isEnvelope(body) ? body : undefined;
    if (ok && !envelope) throw new Error(t('business:http_service.answer_lost'));
    const code = envelope ? Number(envelope.code) : status;
    if (ok && isSuccess(code)) return envelope?.data;
    const message = envelope?.msg || (!ok && statusText) || `HTTP ${code}`;

    // Gateways say it by the HTTP status, some in the server's own form, and even inside an answer that went through.
    const says = (...codes: number[]) => codes.includes(status) || codes.includes(code);
    // What the server behind them has done, they don't know.
    if (says(GATEWAY_TIMEOUT)) throw new TimeOut(message);
    if (says(BAD_GATEWAY) || (!envelope && status >= 500)) throw new Error(message);
    if (says(TOO_MANY_REQUESTS, UNAVAILABLE) || !envelope) throw new GatewayRefusal(message, code);
    throw isFromOwnServer ? toRefusal(message, code, status) : new SimpleHTTPError(message, code);
  }
}

/** The one way to the company's server. */
export const TLHTTPService = new HTTPService();
