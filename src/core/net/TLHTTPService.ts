import {t} from '@/i18n/translate';
import {TLLoginStatusService} from '../state/TLLoginStatusService';
import {SimpleHTTPError, SimpleHTTPService, type HTTPAnswer} from './SimpleHTTPService';

/** The body of every answer of the server. */
type ResponseEnvelope = {code: number; msg?: string; data?: unknown};

/** Codes in a refusal that end the login: the server restarted or the account logged in elsewhere; the token is void. */
const loginEndings = {10002: 'offline', 401: 'invalidToken'} as const;

const isSuccess = (code: number) => code >= 200 && code <= 299;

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

  protected override getData({ok, status, statusText, body, isFromOwnServer}: HTTPAnswer) {
    if (!isEnvelope(body)) {
      if (ok) throw new Error(t('business:http_service.answer_lost'));
      const message = statusText || `HTTP ${status}`;
      // A gateway's error page tells nothing of what the server behind it has done.
      throw status < 500 ? new SimpleHTTPError(message, status) : new Error(message);
    }
    const {code, msg, data} = body;
    if (ok && isSuccess(code)) return data;
    // Inside an answer that went through, the same codes speak of something else than the login.
    if (!ok && isFromOwnServer && code in loginEndings) {
      TLLoginStatusService.status = loginEndings[code as keyof typeof loginEndings];
    }
    throw new SimpleHTTPError(msg || statusText || `HTTP ${status}`, code);
  }
}

/** The one way to the company's server. */
export const TLHTTPService = new HTTPService();
