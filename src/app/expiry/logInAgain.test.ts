import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {setLoginRenewal} from '@/core/net/withLogin';
import {logoutHasFinished} from '@/core/state/logout';
import {stored} from '@/core/state/stored';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {loadSavedLogin, saveLogin} from '../login/savedLogin';
import {logInAgain, logInSilently} from './logInAgain';

const company = sampleCompany();
const {login, querySystemConfig, stafferList} = ServerEndpoints;
const logins = () => company().requests(login).length;
const ask = () => createHTTPTask(stafferList).promise;

/** Each case has an hour of its own: a login is not renewed twice within a minute. */
let hour = Date.now();

beforeEach(async () => {
  hour += 3_600_000;
  jest.spyOn(Date, 'now').mockImplementation(() => hour);
  setLoginRenewal(logInSilently);
  await stored.account.set('boss');
  await stored.password.set('123456');
  await logIn(company());
  TLLoginStatusService.status = 'login';
});

afterEach(async () => {
  await logoutHasFinished();
  TLLoginStatusService.status = undefined;
  jest.restoreAllMocks();
});

test('an expired login is renewed without a word, but not twice within a minute', async () => {
  company().changeServer({expire: true});
  await ask();
  expect([logins(), TLLoginStatusService.status]).toEqual([2, 'login']);
  company().changeServer({expire: true});
  await expect(ask()).rejects.toThrow('Your login is no longer valid');
  expect([logins(), TLLoginStatusService.status]).toEqual([2, 'offline']);
});

test('a login is renewed also where the phone may not remember the account', async () => {
  const checkboxes = {isCheckRememberAccount: false, isCheckPrivacyAgreement: true};
  await saveLogin({account: 'boss', password: '123456', checkboxes});
  company().changeServer({expire: true});
  await ask();
  expect([await stored.password.get(), logins(), TLLoginStatusService.status]).toEqual(['', 2, 'login']);
  await loadSavedLogin(); // as the login screen does
});

test('a renewed login brings what has changed of the user; their rights have a check of their own', async () => {
  const {loginData} = TLLoginDataService;
  await TLLoginDataService.update({...loginData!, departmentName: 'Left long ago', privilegeVersion: 'old'});
  company().changeServer({expire: true});
  await ask();
  const {departmentName, privilegeVersion} = (await stored.loginResponseData.get()) ?? {};
  expect([departmentName, privilegeVersion]).toEqual([loginData?.departmentName, 'old']);
});

test('a path that is always refused costs no login', async () => {
  company().addFault({path: stafferList, status: 401, envelope: {code: 401, msg: 'Not for you'}});
  await expect(ask()).rejects.toThrow('Not for you');
  await expect(ask()).rejects.toThrow('Not for you');
  expect([logins(), TLLoginStatusService.status]).toEqual([1, 'login']);
});

test.each([
  ['a changed password', () => stored.password.set('old'), 'logout'],
  ['no remembered password', () => stored.password.set(''), 'logout'],
  ['a silent server', async () => company().addFault({path: '/*', drop: true}), 'offline'],
  [
    'a gateway that lets no more logins through',
    async () => company().addFault({path: login, status: 429, body: '<html>'}),
    'offline',
  ],
  [
    "one that says so in the server's form",
    async () => company().addFault({path: login, status: 429, envelope: {code: 429}}),
    'offline',
  ],
  [
    'a gateway that says so in its envelope alone',
    async () => company().addFault({path: login, envelope: {code: 503}}),
    'offline',
  ],
])('%s ends at its own screen', async (_, change, status) => {
  company().addFault({path: stafferList, status: 401, envelope: {code: 401}, times: 1});
  company().addFault({path: querySystemConfig, status: 401, envelope: {code: 401}, times: 1});
  await change();
  await expect(ask()).rejects.toThrow();
  expect(TLLoginStatusService.status).toBe(status);
});

test('a login that expires without a connection covers no screen, and is renewed when there is one', async () => {
  hour += 24 * 3_600_000;
  company().addFault({path: '/*', drop: true});
  await expect(ask()).rejects.toThrow('No connection');
  expect(TLLoginStatusService.status).toBe('login');
  company().clearFaults();
  await ask();
  expect([logins(), TLLoginStatusService.status]).toEqual([2, 'login']);
});

test('a login on another phone is not thrown out again', async () => {
  company().changeServer({restart: true});
  await expect(ask()).rejects.toThrow('The server has restarted');
  expect([logins(), TLLoginStatusService.status]).toEqual([1, 'offline']);
});

test.each([
  ['who asks for the login has it, however long a slow line takes', logInAgain, [2, 'login']],
  ['a renewal that runs by itself holds nobody up', () => logInSilently(), [1, 'login']],
])('%s', async (_, renew, outcome) => {
  const {fetch} = globalThis;
  jest.useFakeTimers({doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate']});
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const answer = await fetch(...request);
    jest.advanceTimersByTime(6000);
    return answer;
  });
  await renew().finally(() => jest.useRealTimers());
  expect([logins(), TLLoginStatusService.status]).toEqual(outcome);
});
