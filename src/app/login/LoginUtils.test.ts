import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {setLoginRenewal} from '@/core/net/withLogin';
import {TLHTTPService} from '@/core/net/TLHTTPService';
import {leaveLogin, logoutHasFinished} from '@/core/state/logout';
import {stored} from '@/core/state/stored';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {TLReceivingOrderService} from '@/core/state/TLReceivingOrderService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {Localization} from '@/i18n/Localization';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logInSilently} from '../expiry/logInAgain';
import {startUp} from '../start/startUp';
import {TLInvalidServerError} from './loginErrors';
import {LoginUtils} from './LoginUtils';

const company = sampleCompany();
const host = '127.0.0.1';
const logIn = (account = 'boss', password = '123456') =>
  LoginUtils.login(host, `${company().webPort}`, account, password);

const logOut = () => {
  leaveLogin();
  return logoutHasFinished();
};

beforeEach(() => {
  Localization.language = 'en-US';
});

afterEach(async () => {
  await logOut();
  TLLoginStatusService.status = undefined;
});

describe('finding the server', () => {
  test.each([
    ['a current server', '/app2/GetAppPort.ihtm'],
    ['an older server', '/v1/api/app2/GetAppPort.ihtm'],
  ])('%s answers at its own pair of paths', async (_, missing) => {
    company().addFault({path: missing, status: 404, body: ''});
    const info = await LoginUtils.verifyServer(host, `${company().webPort}`);
    expect(info).toMatchObject({host, port: `${company().webPort}`, port_app: company().apiPort});
  });

  test('an address without a server of ours is told apart from other failures', async () => {
    company().addFault({path: '/*', status: 404, body: ''});
    await expect(logIn()).rejects.toThrow(TLInvalidServerError);
  });
});

test('a login leaves everything ready, and the next start finds it again', async () => {
  await logIn();
  const check = () => {
    expect(TLLoginDataService.loginData).toMatchObject({userName: 'boss', token: '', serverInfo: {host}});
    expect(TLModuleService.modules.length).toBeGreaterThan(50);
    expect(TLTallySetService.activeTallySet.length).toBeGreaterThan(0);
    expect(SystemConfigService.data).toBeDefined();
  };
  check();
  TLModuleService.load([], []);
  await startUp();
  expect(TLLoginStatusService.status).toBe('login');
  check();
});

test.each([
  ['nothing stored', () => stored.loginResponseData.remove(), 'logout'],
  ['an expired token', () => stored.token.set({token: 'x', createdTime: 0, expiredTime: 1}), 'invalidToken'],
])('a start with %s', async (_, change, status) => {
  await logIn();
  await change();
  TLLoginStatusService.status = undefined;
  await startUp();
  expect(TLLoginStatusService.status).toBe(status);
});

test('a new installation finds no login of an old one in the key chain, and keeps its own', async () => {
  const login = () => Promise.all([stored.account.get(), stored.password.get(), stored.token.get()]);
  const keep = async () => {
    await stored.account.set('boss');
    await stored.password.set('123456');
    await stored.token.set({token: 'x', createdTime: 0, expiredTime: 1});
  };
  await keep();
  await startUp();
  expect(await login()).toEqual([undefined, undefined, undefined]);
  await stored.showPrivacyAgreementModal.set(false); // its first start is over
  await keep();
  await startUp();
  expect(await login()).toMatchObject(['boss', '123456', {token: 'x'}]);
});

test.each([
  ['the user', async () => leaveLogin()],
  [
    'a server that has taken all rights',
    () => {
      company().changeAccount({userName: 'boss', roles: []});
      return LoginUtils.updatePermission(2);
    },
  ],
  [
    'a server that has removed the user',
    () => {
      company().company.accounts.splice(0);
      company().changeServer({expire: true});
      return expect(createHTTPTask(ServerEndpoints.stafferList).promise).rejects.toThrow();
    },
  ],
  [
    'a start that could not restore it, and then somebody else',
    async () => {
      await stored.token.remove();
      await startUp();
      await expect(logIn('sales', 'wrong')).rejects.toThrow();
    },
  ],
])('a login that was ended by %s leaves only searches to the next user', async (_, end) => {
  setLoginRenewal(logInSilently);
  await stored.account.set('boss');
  await stored.password.set('123456');
  await logIn();
  TLLoginStatusService.status = 'login';
  await stored.homeSearchHistory.set(['Hotel']);
  TLReceivingOrderService.isReceivingOrder = true;
  await end();
  await logoutHasFinished();
  expect(TLLoginStatusService.status).toBe('logout');
  expect([TLLoginDataService.loginData, await stored.loginResponseData.get()]).toEqual([
    undefined,
    undefined,
  ]);
  expect([await stored.homeSearchHistory.get(), TLHTTPService.hasToken]).toEqual([['Hotel'], false]);
  expect(TLReceivingOrderService.isReceivingOrder).toBe(false);
  expect(await stored.account.get()).toBe('boss');
});

test.each([
  ['a wrong password', {}, 'Wrong account or password'],
  ['a server that expects a newer app', {app2Code: '1.5.2'}, '1.5.2'],
  ['a server that names no version', {app2Code: null as never}, '1.4.1'],
])('%s fails with its reason and leaves no login behind', async (_, info, reason) => {
  company().changeServer({info});
  await expect(logIn('boss', 'wrong')).rejects.toThrow(reason);
  await logoutHasFinished();
  expect(await stored.loginResponseData.get()).toBeUndefined();
});

test.each([
  ['keeps the language in another region', 'zh-CN', 'en,zh', 'zh-CN'],
  ['takes the first one on offer', 'zh-CN', 'en-US,fr', 'en-US'],
  ['falls back to Chinese', 'en-US', undefined, 'zh-CN'],
])('a login %s', async (_, before, lang, after) => {
  Localization.language = before;
  company().changeServer({info: {lang}});
  await logIn();
  expect(Localization.language).toBe(after);
});

test('what a company has not set counts as missing, so that its default holds', async () => {
  const data = {taskTime: 30, outpType: null};
  company().addFault({path: ServerEndpoints.querySystemConfig, envelope: {code: 200, data}});
  await logIn();
  const {taskTime, outpType = 'PERCENT'} = SystemConfigService.data ?? {};
  expect([taskTime, outpType]).toEqual([30, 'PERCENT']);
});

test('a login right after a logout keeps its data', async () => {
  await logIn();
  const leaving = logOut();
  await logIn('sales');
  await leaving;
  expect(TLLoginDataService.loginData?.userName).toBe('sales');
  expect(await stored.loginResponseData.get()).toMatchObject({userName: 'sales'});
});

test('answers on their way at a logout never reach the next user', async () => {
  await logIn();
  const config = {path: ServerEndpoints.querySystemConfig, envelope: {code: 200, data: {taskTime: 1}}};
  const rights = {path: `${ServerEndpoints.queryPermission}/boss`};
  const answers = [config, rights].map((fault) => company().hold({...fault, times: 1}));
  const late = [SystemConfigService.update().catch(() => {}), LoginUtils.updatePermission(99)];
  await logOut();
  await logIn('sales');
  TLLoginStatusService.status = 'login';
  answers.forEach((answer) => answer());
  await Promise.all(late);
  expect(TLLoginDataService.loginData?.userName).toBe('sales');
  expect(SystemConfigService.data?.taskTime).not.toBe(1);
  expect(TLLoginStatusService.status).toBe('login');
});

test('changed rights are loaded anew; a refusal ends the login, a lost answer does not', async () => {
  await logIn('sales');
  TLLoginStatusService.status = 'login';
  const before = TLModuleService.modules.length;
  company().changeAccount({userName: 'sales', roles: ['XSY', 'CW']});
  await LoginUtils.updatePermission(2);
  expect(TLModuleService.modules.length).toBeGreaterThan(before);
  expect(TLLoginDataService.loginData?.privilegeVersion).toBe(2);
  const path = `${ServerEndpoints.queryPermission}/sales`;
  for (const fault of [{drop: true}, {status: 429, body: '<html>'}]) {
    company().addFault({path, ...fault, times: 1});
    await LoginUtils.updatePermission(3);
    const {status} = TLLoginStatusService;
    expect([status, TLLoginDataService.loginData?.privilegeVersion]).toEqual(['login', 2]);
  }
  company().addFault({path, envelope: {code: 200}, times: 1});
  await LoginUtils.updatePermission(2); // for their names in another language
  expect(TLLoginStatusService.status).toBe('login');
  company().addFault({path, envelope: {code: 500, msg: 'You have no rights left'}});
  await LoginUtils.updatePermission(2);
  expect(TLLoginStatusService.status).toBe('login');
  await LoginUtils.updatePermission(3);
  expect(TLLoginStatusService.status).toBe('logout');
});

test('a deleted account is forgotten on the phone', async () => {
  await stored.account.set('sales');
  await logIn('sales');
  await LoginUtils.logoff();
  expect([await stored.account.get(), TLLoginDataService.loginData]).toEqual([undefined, undefined]);
  await expect(createHTTPTask(ServerEndpoints.stafferList).promise).rejects.toThrow();
  await expect(logIn('sales')).rejects.toThrow('Wrong account or password');
});
