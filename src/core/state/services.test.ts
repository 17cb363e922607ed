import {createHash} from 'node:crypto';
import type {LoginData} from './LoginData';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';
import {OperationService} from './OperationService';
import {plainStore} from './plainStore';
import {stored} from './stored';
import {SystemConfigService} from './SystemConfigService';
import {TLCustomDataService} from './TLCustomDataService';
import {TLLoginDataService} from './TLLoginDataService';
import {TLLoginStatusService, type LoginStatus} from './TLLoginStatusService';
import {TLRoleService} from './TLRoleService';
import {TLTallySetService} from './TLTallySetService';
import {TLTokenService} from './TLTokenService';

const loginData = {
  userId: 7,
  departmentId: 0,
  permission: {
    modules: [{code: 'YWGL'}],
    roles: [{code: 'LB'}],
    tallySets: [{id: 1, name: 'Main'}],
  },
  serverInfo: {host: 'erp.test', port: '8888', port_app: 8889},
  token: '',
} as unknown as LoginData;

const roles = (...codes: string[]) => codes.map((code) => ({code}));

test('what interrupts a login is heard only during one; every accepted status is announced', () => {
  const heard: (LoginStatus | undefined)[] = [];
  const listen = () => heard.push(TLLoginStatusService.status);
  TLLoginStatusService.addListener('changed', listen);
  const offers = ['offline', 'invalidToken', 'login', 'offline', 'logout', 'invalidToken', 'logout'] as const;
  for (const status of offers) TLLoginStatusService.status = status;
  TLLoginStatusService.removeListener('changed', listen);
  expect(heard).toEqual(['offline', 'login', 'offline', 'logout', 'logout']);
});

test.each([
  ['more than half its life left', 3_600_000, 1_800_001, 'ok'],
  ['half its life left', 3_600_000, 1_800_000, 'needRefresh'],
  ['half of an odd life, rounded up', 3, 2, 'needRefresh'],
  ['nothing left', 3, 0, 'expired'],
])('a token with %s', async (_, lifetime, remaining, expected) => {
  jest.spyOn(Date, 'now').mockReturnValue(10_000_000);
  const expires = 10_000_000 + remaining;
  await TLTokenService.init('secret', expires - lifetime, expires);
  expect(TLTokenService.getStatus()).toBe(expected);
  jest.restoreAllMocks();
});

test('the login data give addresses, defaults and the key of what the phone keeps for this user', async () => {
  expect(LoginDataServiceUtils.getUserUniqueId()).toBe('TLDefaultUserUniqueId');
  await TLLoginDataService.init(loginData);
  const digest = createHash('md5').update('erp.test:8888?userId=7').digest('hex');
  expect(LoginDataServiceUtils.getUserUniqueId()).toBe(digest);
  expect(LoginDataServiceUtils.getApiServerUrl()).toBe('http://erp.test:8889');
  expect(LoginDataServiceUtils.getFileUri('/a.png')).toBe('http://erp.test:8888/a.png');
  expect(LoginDataServiceUtils.getDepartment()).toEqual({label: '', value: -1});
});

test('login data without modules are refused, and those held stay', async () => {
  const permission = {...loginData.permission, modules: []};
  await expect(TLLoginDataService.update({...loginData, permission})).rejects.toThrow();
  expect(TLLoginDataService.loginData).toBe(loginData);
});

test('roles stand in their order; the stored one is active while the user has it', async () => {
  await TLRoleService.load('user', roles('unknown', 'CW', 'XSY', 'LB'));
  expect(TLRoleService.allRoles).toEqual(roles('LB', 'XSY', 'CW', 'unknown'));
  expect(TLRoleService.activeRole?.code).toBe('LB');
  await TLRoleService.setActiveRole('user', {code: 'XSY'});
  await TLRoleService.load('user', roles('CW', 'XSY'));
  expect(TLRoleService.activeRole?.code).toBe('XSY');
  await TLRoleService.load('user', roles('CW'));
  expect(TLRoleService.activeRole?.code).toBe('CW');
});

test('tally sets granted since the last choice are active; who has lost the chosen ones gets the others', async () => {
  const [main, branch, later] = [1, 2, 3].map((id) => ({id, name: `${id}`}));
  await TLTallySetService.load('user', [main!, branch!]);
  await TLTallySetService.setActiveTallySet('user', [main!]);
  await TLTallySetService.load('user', [main!, branch!, later!]);
  expect(TLTallySetService.activeTallySet).toEqual([main, later]);
  await TLTallySetService.load('user', [branch!]);
  expect(TLTallySetService.activeTallySet).toEqual([branch]);
});

test('an unreadable stored choice counts as none, and is gone the next time', async () => {
  await plainStore.set('usercustomData', '{"playAudio":');
  await TLCustomDataService.load('user');
  expect(TLCustomDataService.customData?.playAudio).toBe(true);
  expect(await plainStore.get('usercustomData')).toBeNull();
});

test('of two loads at once the later one counts, also when the earlier one ends last', async () => {
  let release = () => {};
  const slow = new Promise<void>((resolve) => (release = resolve));
  jest.spyOn(stored.activeRole, 'get').mockImplementationOnce(() => slow.then(() => undefined));
  const earlier = TLRoleService.load('other', roles('LB'));
  await TLRoleService.load('user', roles('CW'));
  release();
  await earlier;
  expect(TLRoleService.allRoles).toEqual(roles('CW'));
});

describe('privileges', () => {
  const privilege = (code: string, enabled?: string) => ({id: 1, pid: 0, code, name: code, enabled});

  test.each([
    ['a listed one grants', [privilege('EXAM', 'Y')], true],
    ['one without a word on it grants', [privilege('EXAM')], true],
    ['"N" denies, also before a later "Y"', [privilege('EXAM', 'N'), privilege('EXAM', 'Y')], false],
    ['an unlisted one denies', [], false],
  ])('%s', (_, privileges, expected) => {
    OperationService.load(privileges, false);
    expect(OperationService.hasOperation('EXAM')).toBe(expected);
  });

  test('codes that take a right away bind all but administrators', () => {
    SystemConfigService.data = {earlDataDays: 30};
    const privileges = [privilege('NO_BUSI_COST'), privilege('NO_EARL_DATA')];
    const rights = () => {
      const {showBusinessBillCost, showStorageCost, earlDataDays} = OperationService;
      return {showBusinessBillCost, showStorageCost, earlDataDays};
    };
    OperationService.load(privileges, false);
    expect(rights()).toEqual({showBusinessBillCost: false, showStorageCost: false, earlDataDays: 30});
    OperationService.load(privileges, true);
    expect(rights()).toEqual({showBusinessBillCost: true, showStorageCost: true, earlDataDays: undefined});
  });
});
