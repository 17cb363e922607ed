import type {ModuleRecord} from '@/core/state/LoginData';
import {OperationService} from '@/core/state/OperationService';
import {plainStore} from '@/core/state/plainStore';
import {stored} from '@/core/state/stored';
import {TLRoleService} from '@/core/state/TLRoleService';
import type {ModuleGroup} from '@/modules/moduleGroups';
import {CreateAndScanModuleService} from './CreateAndScanModuleService';
import {DocumentManageModule} from './DocumentManageModule';
import {HomeChartModule} from './HomeChartModule';
import type {Module} from './Module';
import {registerModules} from './registerModules';
import {RoleServiceUtils} from './RoleServiceUtils';
import {TLChartModuleService} from './TLChartModuleService';
import {TLHomeChartModuleService} from './TLHomeChartModuleService';
import {TLHomeFavoriteModuleService} from './TLHomeFavoriteModuleService';
import {TLHomeInterestModuleService} from './TLHomeInterestModuleService';
import {TLModuleService} from './TLModuleService';
import {TLWorkBenchModuleService} from './TLWorkBenchModuleService';

class Orders extends DocumentManageModule {
  getDocumentList = jest.fn();
}
const Chart = HomeChartModule as unknown as new (record: ModuleRecord) => HomeChartModule;

registerModules({WDYWD: () => Orders, XSZB: () => Chart, YGJFPH: () => Chart, WDRWKB: () => Chart});

const record = (code: string, fields: Partial<ModuleRecord> = {}) =>
  ({id: 0, pid: 0, code, roleCode: 'LB', ...fields}) as ModuleRecord;

function loadModules(...records: ModuleRecord[]) {
  TLModuleService.load(records, []);
  return TLModuleService.modules;
}

const codesOf = (modules: Module[]) => modules.map(({code}) => code).join(' ');
const outline = (groups: ModuleGroup[]) =>
  groups.map(({groupCode, data}) => `${groupCode}: ${codesOf(data)}`);

describe('the registry', () => {
  const privilege = (enabled?: string) => ({id: 1, pid: 0, code: 'BASE_CLIE', name: '', enabled});

  test.each([
    ['a privilege with "Y" lets its module pass', [privilege('Y')], 'KHGL WDKH'],
    ['a missing one does not', [], 'WDKH'],
    ['nor "N"', [privilege('N')], 'WDKH'],
    ['nor an empty answer', [privilege('')], 'WDKH'],
    ['nor no answer', [privilege()], 'WDKH'],
    ['of two the first decides', [privilege('N'), privilege('Y')], 'WDKH'],
  ])('%s, also for administrators', (_, privileges, expected) => {
    OperationService.load(privileges, true);
    TLModuleService.load([record('KHGL'), record('WDKH')], privileges);
    expect(codesOf(TLModuleService.modules)).toBe(expected);
  });

  test('finds a module by code and role, and document lists by their class', () => {
    loadModules(record('WDYWD'), record('WDYWD', {roleCode: 'XSY'}), record('XSZB'));
    expect(TLModuleService.getModule('WDYWD', '')?.roleCode).toBe('LB');
    expect(TLModuleService.getModule('WDYWD', 'XSY')?.roleCode).toBe('XSY');
    expect(TLModuleService.getModule('WDYWD', 'CW')).toBeUndefined();
    expect(TLModuleService.getDocumentManageModule('WDYWD')).toBeInstanceOf(Orders);
    expect(TLModuleService.getDocumentManageModule('XSZB')).toBeUndefined();
  });

  test.each([
    ['with a module below the root', [record('ZWGL', {id: 5}), record('WDFYD', {pid: 5})], true],
    ['with an empty root', [record('ZWGL', {id: 5}), record('WDFYD', {pid: 6})], false],
    ['without the root', [record('WDFYD')], false],
  ])('accounting %s', (_, records, expected) => {
    loadModules(...records);
    expect(TLModuleService.hasZhangWuModules()).toBe(expected);
  });

  test('refuses a second class for one code', () => {
    expect(() => registerModules({XSZB: () => Orders})).toThrow('XSZB');
  });
});

describe('the tabs', () => {
  test('show groups and modules in their order, unlisted ones last, each code once', () => {
    const onWorkBench = (code: string, id: number, pid: number) => record(code, {id, pid, groupId: 2});
    const modules = loadModules(
      onWorkBench('NEW', 1, -1),
      onWorkBench('QTGL', 2, -1),
      onWorkBench('KHYW', 3, -1),
      onWorkBench('ZZ', 4, -1), // nothing below it
      onWorkBench('B', 11, 2),
      onWorkBench('A', 12, 2),
      onWorkBench('UNLISTED', 13, 3),
      onWorkBench('JGSC', 14, 3),
      onWorkBench('WDKH', 15, 14), // below a module
      onWorkBench('TOO_DEEP', 16, 15),
      onWorkBench('C', 17, 1),
      onWorkBench('JGSC', 18, 1), // another role's
      record('SM', {id: 21, pid: -1, groupId: 5}),
      record('SMWG', {id: 22, pid: 21, groupId: 5}),
    );
    TLWorkBenchModuleService.load(modules);
    CreateAndScanModuleService.load(modules);
    expect(outline(TLWorkBenchModuleService.workBenchModuleGroups)).toEqual([
      'KHYW: WDKH JGSC UNLISTED',
      'QTGL: B A',
      'NEW: C',
    ]);
    expect(outline(CreateAndScanModuleService.moduleGroups)).toEqual(['SM: SMWG']);
  });

  test.each([
    [true, 'XSZB YGJFPH'],
    [false, 'XSZB'],
  ])('the ranking by points shows where the server has points (%s)', async (hasJf, expected) => {
    const modules = loadModules(
      record('YG', {id: 1, pid: -1, groupId: 3}),
      ...['XSZB', 'YGJFPH'].map((code) => record(code, {pid: 1, groupId: 3, ishStat: 'Y'})),
    );
    await TLChartModuleService.load(modules, hasJf);
    await TLHomeChartModuleService.load('user', 'LB', hasJf, modules);
    expect(outline(TLChartModuleService.chartModuleGroups)).toEqual([`YG: ${expected}`]);
    expect(codesOf(TLHomeChartModuleService.activeModules)).toBe(expected);
  });
});

describe('the home screen', () => {
  test.each([
    ['without a choice, the role’s defaults that the user holds', null, 'LSYJ GJTX'],
    ['the stored choice, without what is no longer granted', '["OTHER","LOST","LSYJ"]', 'OTHER LSYJ'],
    ['nothing, where the user chose nothing', '[]', ''],
    ['the defaults, where the stored choice can’t be read', '["LSYJ', 'LSYJ GJTX'],
  ])('shows %s', async (_, choice, expected) => {
    const key = 'userXSYhomeInterestModule';
    await (choice === null ? plainStore.remove(key) : plainStore.set(key, choice));
    const entry = {groupId: 1, type: 1, roleCode: 'XSY'};
    const modules = loadModules(
      record('GJTX', entry),
      record('OTHER', entry),
      record('LSYJ', entry),
      record('CEDTX', {...entry, roleCode: 'CW'}),
    );
    await TLHomeInterestModuleService.load('user', 'XSY', modules);
    expect(codesOf(TLHomeInterestModuleService.activeModules)).toBe(expected);
    expect(codesOf(TLHomeInterestModuleService.allModules)).toBe('GJTX OTHER LSYJ');
  });

  test('of two quick role switches the later one stays, with the modules chosen for that role', async () => {
    const everywhere = {groupId: 1, type: 1, ishApp: 'Y', ishStat: 'Y'};
    loadModules(
      ...['LB', 'SCY'].map((roleCode) => record('WDRWKB', {...everywhere, roleCode})),
      record('SMDJCL', {...everywhere, roleCode: 'SCY'}),
    );
    const homeServices = [TLHomeInterestModuleService, TLHomeFavoriteModuleService, TLHomeChartModuleService];
    const rolesShown = () => homeServices.map(({allModules}) => allModules[0]?.roleCode);
    const [manager, worker] = [{code: 'LB'}, {code: 'SCY'}];

    await RoleServiceUtils.switchRole(worker);
    await TLHomeFavoriteModuleService.setActiveModules('TLDefaultUserUniqueId', 'SCY', []);

    let laterSwitch: Promise<void> | undefined;
    jest.spyOn(stored.homeInterestModule, 'get').mockImplementationOnce(async () => {
      laterSwitch = RoleServiceUtils.switchRole(manager);
      await new Promise((resolve) => setTimeout(resolve, 20));
      return undefined;
    });
    await RoleServiceUtils.switchRole(worker);
    await laterSwitch;
    expect(TLRoleService.activeRole).toBe(manager);
    expect(rolesShown()).toEqual(['LB', 'LB', 'LB']);

    await RoleServiceUtils.switchRole(worker);
    expect(rolesShown()).toEqual(['SCY', 'SCY', 'SCY']);
    expect(codesOf(TLHomeFavoriteModuleService.activeModules)).toBe('');
    expect(codesOf(TLHomeChartModuleService.activeModules)).toBe('WDRWKB');
  });
});
