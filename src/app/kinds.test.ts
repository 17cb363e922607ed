import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {createDocumentDetail} from '@/documents/details/documentDetails';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {FormState} from '@/forms/FormState';
import {getCounter} from '@/home/interest/counters';
import {createListToExamine} from '@/home/toExamine/listsToExamine';
import {documentNameTextsEnUS} from '@/i18n/en-US/business/documentNames';
import {Module} from '@/modules/Module';
import {modulePrivileges} from '@/modules/modulePrivileges';
import {createListOfModule, createModule, getModuleOpener} from '@/modules/registerModules';
import {WoDeRenWuList} from '@/production/tasks/WoDeRenWuList';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {kinds, modulesOfRole, privilegesOf, roleCodes} from '../../tests/sampleDocuments';
import {registerKinds} from './kinds';

const company = sampleCompany();
beforeAll(registerKinds);

test('whoever may only see recent data can use every filter as it opens', async () => {
  await logIn(company());
  SystemConfigService.data = {earlDataDays: 7};
  OperationService.load([{id: 1, pid: 0, code: 'NO_EARL_DATA', name: ''}], false);
  const isRefused = (list: DocumentList) => {
    const form = list.getFilterConfig()?.getForm(list.getListDefaultParams());
    return form && !new FormState(form).submit();
  };
  const lists = [
    ...Object.keys(modulePrivileges).map(createListOfModule),
    createListToExamine('SHD'),
    new WoDeRenWuList('WDRW') as DocumentList,
  ].filter((list) => list !== undefined);
  expect(lists.length).toBeGreaterThan(50);
  expect(lists.filter(isRefused).map(({documentUniqueID}) => documentUniqueID)).toEqual([]);
});

/** What opens nothing or is in no role, and why it may. */
const expectedFaults = {
  DSH: 'its counter has a screen of its own',
  WORK_BENCH_FAVORITE_MODULES: 'the app makes this group by itself',
  XZ_QT: 'a group in which the sample company has nothing',
};

// A misspelt right hides a module from everybody, and one that no room has registered is "not available".
test('every module shows in the sample company, and opens something', () => {
  const modules = roleCodes.flatMap(modulesOfRole);
  const groups = new Set(modules.map(({pid}) => pid));
  const rights = new Set(privilegesOf({roles: [], privileges: {}}).map(({code}) => code));
  const findFault = ([code, right]: [string, string | undefined]) => {
    const module = modules.find((one) => one.code === code);
    if (!module) return 'in no role';
    if (right && !rights.has(right)) return `nobody can have the right ${right}`;
    if (groups.has(module.id)) return undefined;
    if (module.groupId === 1 && !getCounter(code)) return 'counts nothing';
    if (createModule(module).constructor === Module && !getModuleOpener(code)) return 'opens nothing';
    const added = createListOfModule(code)?.getCreateModuleCode();
    return added && !(added in modulePrivileges) ? `its "+" is for ${added}` : undefined;
  };
  const faults = Object.entries(modulePrivileges).map((entry) => [entry[0], findFault(entry)]);
  const expected = Object.keys(expectedFaults).map((code) => [code, expect.any(String)]);
  expect(Object.fromEntries(faults.filter(([, fault]) => fault))).toEqual(Object.fromEntries(expected));
});

// Lists of several kinds, like that of voided documents, open nothing of a kind that no room has registered.
test('a document of every kind that has a name can be shown', () => {
  const types = Object.keys(documentNameTextsEnUS).flatMap((key) => key.split('document_type.')[1] ?? []);
  expect(types.length).toBeGreaterThan(20);
  expect(types.filter((type) => !createDocumentDetail(type.toUpperCase()))).toEqual([]);
});

// The server passes over a misspelt parameter, and users take what they see for what they asked for.
test('the sample company knows all by which a list can be filtered and sorted', async () => {
  await logIn(company());
  const unknown: string[] = [];
  for (const list of Object.keys(modulePrivileges).map(createListOfModule)) {
    const path = `POST ${list?.getListRequestParams()?.endPoint}`;
    const data = Object.values(kinds).find(({answers}) => path in answers)?.data;
    if (!list || !data || path in (data.answers ?? {})) continue;
    const menus = list.getQuickFilterConfig()?.getDropDownMenuConfig() ?? [];
    const rows = list.getFilterConfig()?.getForm({}).getFields() ?? [];
    for (const params of [
      ...menus.flatMap((menu) => menu.data.map(({value}) => value)),
      ...rows.map((row) => row.transformFormValueToSubmitValue({})),
    ]) {
      const {sortType, ...others} = {...params} as Params & {sortType?: string};
      const [names, known] = sortType ? [[sortType], data.sorts] : [Object.keys(others), data.filters];
      // What is chosen goes out by its id and by its name, which no server reads.
      const isKnown = names.length === 0 || names.some((name) => name in known);
      if (!isKnown) unknown.push(`${list.documentUniqueID} ${names.join()}`);
    }
  }
  expect(unknown).toEqual([]);
});
