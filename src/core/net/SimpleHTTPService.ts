import {Platform} from 'react-native';
import {t} from '@/i18n/translate';
import {Localization} from '@/i18n/Localization';
import {withTimeLimit} from './withTimeLimit';

/** Request parameters. A key without a value is left out when the request is written. */
export type Params = Record<string, unknown>;
export type HTTPMethod = 'get' | 'post' | 'put' | 'del';
export type HTTPOptions = {
  /** Takes the place of the app's own headers whole; the bearer header is still added. */
  headers?: Record<string, string>;
  /** In milliseconds; 0 waits for ever. */
  timeout?: number;
  baseURL?: string;
};
export type HTTPTask<Data> = {promise: Promise<Data>; canceler: () => void};
export type HTTPAnswer = {
  ok: boolean;
  status: number;
  statusText: string;
  body?: unknown;
  /** Whether it comes from where relative addresses lead, not from another address that a caller named. */
  isFromOwnServer: boolean;
};

/** Where relative addresses lead, and the headers for that place alone. */
type Client = {baseURL: string; headers: Record<string, string>};
type Request = {url: string; params?: Params | FormData; method: HTTPMethod; options: HTTPOptions};

/**
 * The server has refused, with its own message and code, and has done nothing. After any other failure nobody knows:
 * it may have done what was asked, and only its answer was lost.
 */
export class SimpleHTTPError extends Error {
  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }
}

/** Sends requests with the app's headers and a time-out. What an answer means is for the subclass to say. */
export abstract class SimpleHTTPService {
  private client: Client = {baseURL: '', headers: {}};

  constructor(private readonly timeout: number) {}

  /** Begins anew. An answer that is still on its way belongs to the time before, and its caller never gets it. */
  reset(client: Client) {
    this.client = client;
  }

  /** Goes on as before, with what later requests need. */
  protected change(client: Client) {
    Object.assign(this.client, client);
  }

  /** Stands for the time between two resets: compare it to learn whether there was one. */
  get session(): object {
    return this.client;
  }

  request<Data>(
    url: string,
    params?: Params | FormData,
    method: HTTPMethod = 'post',
    options: HTTPOptions = {},
  ): HTTPTask<Data> {
    const abort = new AbortController();
    const promise = this.exchange({url, params, method, options}, abort) as Promise<Data>;
    return {promise, canceler: () => abort.abort()};
  }

  /** The result in an answer; throws a `SimpleHTTPError` when the server refused, and another error when it can't tell. */
  protected abstract getData(answer: HTTPAnswer): unknown;

  private async exchange(request: Request, abort: AbortController) {
    const {client} = this;
    const timeout = request.options.timeout ?? this.timeout;
    const answer = await withTimeLimit(timeout, abort, (signal) => send(client, request, signal));
    if (client !== this.client) throw new Error(t('business:http_service.login_changed'));
    return this.getData(answer);
  }
}

async function send(client: Client, {url, params, method, options}: Request, signal: AbortSignal) {
  const query = method === 'get' && params && !(params instanceof FormData) ? toQuery(params) : '';
  const fullUrl = (/^https?:/.test(url) ? url : (options.baseURL ?? client.baseURL) + url) + query;
  const isOwnServer = fullUrl.startsWith(`${client.baseURL}/`);
  const body = method === 'post' || method === 'put' ? params : undefined;
  const isJson = body && !(body instanceof FormData);
  const init: RequestInit = {
    method: method === 'del' ? 'DELETE' : method.toUpperCase(),
    // Some GETs change documents: no cache may answer them. Phones go by the header alone, which a browser would have
    // to ask the server's leave for.
    cache: 'no-store',
    headers: {
      ...(Platform.OS !== 'web' && {'Cache-Control': 'no-cache'}),
      // The token is for the company's own server alone, never for another address that a caller names.
      ...(isOwnServer && client.headers),
      ...(isJson && {'Content-Type': 'application/json'}),
      ...(options.headers ?? {'Accept-Terminal-Type': 'APP', 'Accept-Language': Localization.language}),
    },
    body: isJson ? JSON.stringify(body) : (body as FormData | undefined),
    signal,
  };
  try {
    return {...(await readAnswer(await fetch(fullUrl, init))), isFromOwnServer: isOwnServer};
  } catch (error) {
    throw new Error(t('business:http_service.no_connection'), {cause: error});
  }
}

function toQuery(params: Params) {
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}

async function readAnswer(response: Response) {
  const {ok, status, statusText} = response;
  const text = await response.text();
  try {
    return {ok, status, statusText, body: JSON.parse(text) || undefined};
  } catch {
    // No body, or no JSON: a proxy's error page, say. Android gives the beginning of an answer that broke off.
    return {ok, status, statusText};
  }
}
