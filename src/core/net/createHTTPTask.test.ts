import {t} from '@/i18n/translate';
import {TLLoginStatusService} from '../state/TLLoginStatusService';
import {TLTokenService} from '../state/TLTokenService';
import {createHTTPTask} from './createHTTPTask';
import {mergeParams} from './mergeParams';
import {SimpleHTTPError} from './SimpleHTTPService';
import {TLHTTPService} from './TLHTTPService';
import {setLoginRenewal} from './withLogin';

const company = 'http://erp.test:8889';
const fetched = jest.spyOn(globalThis, 'fetch');

function answer(body: unknown, status = 200) {
  fetched.mockImplementation(
    async () => new Response(body === undefined ? '' : JSON.stringify(body), {status}),
  );
}

function lastRequest() {
  const [url, init] = fetched.mock.lastCall ?? [];
  const headers = new Headers(init?.headers);
  return {url, method: init?.method, body: init?.body && JSON.parse(init.body as string), headers};
}

beforeEach(() => {
  jest.useRealTimers();
  TLHTTPService.resetWithBaseURLAndToken(company, 'secret');
  TLLoginStatusService.status = 'login';
  answer({code: 200, data: 'done'});
});

describe('what the server receives', () => {
  test.each([
    [
      'a POST tells of the login; the caller has the last word',
      'post',
      {userId: 5},
      {userId: 5, tallySetIds: ''},
    ],
    [
      'a key without a value is left out',
      'post',
      mergeParams({flag: 'Y'}, {flag: undefined}),
      {userId: 0, tallySetIds: ''},
    ],
    ['a PUT carries its own parameters alone', 'put', {loginType: 'OLD'}, {loginType: 'OLD'}],
  ] as const)('%s', async (_, method, params, body) => {
    await createHTTPTask('/v1/api/x', params, method).promise;
    expect(lastRequest()).toMatchObject({url: `${company}/v1/api/x`, body});
  });

  test('a GET writes its parameters into the address, and no cache answers it', async () => {
    await createHTTPTask('/v1/api/x', {billCode: 'A&B', none: undefined}, 'get').promise;
    expect(lastRequest()).toMatchObject({url: `${company}/v1/api/x?billCode=A%26B`, method: 'GET'});
    expect(lastRequest().headers.get('Cache-Control')).toBe('no-cache'); // some GETs change documents
  });

  test('the token goes to the company alone, also with headers of the caller', async () => {
    await createHTTPTask('/v1/api/x', {}, 'post', [], {headers: {Accept: 'x'}}).promise;
    expect(Object.fromEntries(lastRequest().headers)).toMatchObject({
      authorization: 'Bearer secret',
      accept: 'x',
    });
    expect(lastRequest().headers.has('Accept-Terminal-Type')).toBe(false);
    await createHTTPTask('http://erp.test:88891/v1/api/x').promise;
    expect(lastRequest().headers.has('Authorization')).toBe(false);
    expect(lastRequest().headers.get('Accept-Terminal-Type')).toBe('APP');
  });
});

describe('the end of a login', () => {
  const renew = jest.fn();
  /** The server takes the new token alone, and writes its codes as texts. */
  const takeOnly = (token: string) =>
    fetched.mockImplementation(async (_, init) => {
      const isTaken = new Headers(init?.headers).get('Authorization') === `Bearer ${token}`;
      const body = isTaken ? {code: '200', data: 'done'} : {code: '401', msg: 'old'};
      return new Response(JSON.stringify(body), {status: Number(body.code)});
    });
  const ask = () => createHTTPTask('/v1/api/x').promise;

  beforeEach(async () => {
    fetched.mockClear();
    await TLTokenService.init('secret', Date.now(), Date.now() + 60_000);
    setLoginRenewal(renew);
    renew.mockReset().mockImplementation(async () => {
      TLHTTPService.renewToken(company, 'next');
      await TLTokenService.init('next', Date.now(), Date.now() + 60_000);
    });
  });

  test('requests that meet it share one new login, and are sent once more', async () => {
    takeOnly('next');
    expect(await Promise.all([ask(), ask()])).toEqual(['done', 'done']);
    expect(renew).toHaveBeenCalledTimes(1);
    expect(fetched).toHaveBeenCalledTimes(4);
  });

  test('an expired token is not even sent; a request cancelled meanwhile neither', async () => {
    await TLTokenService.init('secret', 0, 1);
    const {promise, canceler} = createHTTPTask('/v1/api/y');
    const sent = ask();
    canceler();
    await expect(promise).rejects.toThrow(t('business:errors.cancelled'));
    expect(await sent).toBe('done');
    expect(renew).toHaveBeenCalledTimes(1);
    expect(fetched).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['a refusal in spite of a new login', {code: 401, msg: 'no'}, 401, 2],
    ['a refusal inside an answer that went through', {code: 401, msg: 'no'}, 200, 1],
    ['an answer that is lost', undefined, 200, 1],
  ])('%s reaches the caller', async (_, body, status, times) => {
    answer(body, status);
    await expect(ask()).rejects.toThrow();
    expect(fetched).toHaveBeenCalledTimes(times);
  });

  test('when the login is over, nothing is sent in the name of the next user', async () => {
    renew.mockImplementation(async () => TLHTTPService.resetWithBaseURLAndToken(company, 'of another'));
    takeOnly('of another');
    await expect(ask()).rejects.toThrow('old');
    expect(fetched).toHaveBeenCalledTimes(1);
  });

  test('is no matter of foreign servers', async () => {
    answer({code: 401, msg: 'no'}, 401);
    await expect(createHTTPTask('https://feedback.test/x').promise).rejects.toThrow('no');
    expect(renew).not.toHaveBeenCalled();
  });
});

test.each([
  ['words of the server, whatever the status', 500, '{"code": 500, "msg": "The period is closed"}', true],
  ['a page that was not found', 404, '<html>', true],
  ["a gateway's error page", 504, '<html>', false],
  ["a gateway that speaks in the server's form", 504, '{"code": 504, "msg": "Gateway time-out"}', false],
  ['one that says so inside an answer that went through', 200, '{"code": 504, "msg": "Time-out"}', false],
  ['a server that is too busy', 503, '{"code": 503, "msg": "Busy"}', true],
  ['an answer that broke off', 200, '{"code": 200, "msg": "", "da', false],
  ['no answer but a status', 200, '', false],
  ['an answer of somebody else', 200, '{"status": "logged out"}', false],
])('%s: is it a refusal?', async (_, status, text, isRefusal) => {
  fetched.mockImplementation(async () => new Response(text, {status}));
  const failure: unknown = await createHTTPTask('/v1/api/x').promise.catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(failure instanceof SimpleHTTPError).toBe(isRefusal);
});

test('an answer to a request of an earlier login neither arrives nor ends the new login', async () => {
  let release: (response: Response) => void = () => {};
  fetched.mockImplementation(() => new Promise((resolve) => (release = resolve)));
  const {promise} = createHTTPTask('/v1/api/x');
  TLHTTPService.resetWithBaseURLAndToken(company, 'next');
  release(new Response(JSON.stringify({code: 10002, msg: 'out'}), {status: 500}));
  await expect(promise).rejects.toThrow(t('business:http_service.login_changed'));
  expect(TLLoginStatusService.status).toBe('login');
});

test.each<[string, () => Promise<Response>]>([
  ['fails', () => Promise.reject(new Error('aborted'))],
  ['just ends, as on Android,', async () => new Response('{"code": 200}')],
])('a request whose fetch %s gives up after its time, or when it is cancelled', async (_, end) => {
  jest.useFakeTimers();
  fetched.mockImplementation(
    (_url, init) => new Promise((resolve) => init?.signal?.addEventListener('abort', () => resolve(end()))),
  );
  const late = expect(createHTTPTask('/v1/api/x').promise).rejects.toThrow(
    t('business:http_service.request_timeout'),
  );
  jest.advanceTimersByTime(15_000);
  await late;
  const {promise, canceler} = createHTTPTask('/v1/api/x');
  canceler();
  await expect(promise).rejects.toThrow(t('business:errors.cancelled'));
});
