import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {FormState} from '@/forms/FormState';
import {createListToExamine} from '@/home/toExamine/listsToExamine';
import {modulePrivileges} from '@/modules/modulePrivileges';
import {createListOfModule} from '@/modules/registerModules';
import {WoDeRenWuList} from '@/production/tasks/WoDeRenWuList';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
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
