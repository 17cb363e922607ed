import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {modulePrivileges} from '@/modules/modulePrivileges';
import {createListOfModule} from '@/modules/registerModules';
import {WoDeRenWuList} from '@/production/tasks/WoDeRenWuList';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {registerKinds} from './kinds';

const company = sampleCompany();
beforeAll(registerKinds);

/** Does all that a list offers to a first document, loses each answer, and tells of what the app takes for not done. */
async function findMisjudged(list: DocumentList) {
  const misjudged: string[] = [];
  const anyDay = {startDate: '', endDate: ''};
  for (const operation of list.getOperations()) {
    if (!(operation instanceof DocumentOperationSendRequest) || !operation.isHavePermission) continue;
    const {data} = await list.getListData({...list.getListDefaultParams(), ...anyDay}).promise;
    const target = data.find((row) => operation.isValid(row));
    const request = target && operation.getRequestParams(target);
    if (!request) continue;
    const [path = ''] = request.endPoint.split('?');
    company().addFault({path, isCarriedOut: true, drop: true, times: 1});
    const message = await operation.sendRequest(target, list.documentDetail).then(() => '', String);
    if (/no change so far/.test(message)) misjudged.push(`${operation.name} in ${list.constructor.name}`);
  }
  return misjudged;
}

test('what was done although its answer was lost is never said to be undone', async () => {
  const misjudged: string[] = [];
  await logIn(company(), 'worker');
  misjudged.push(...(await findMisjudged(new WoDeRenWuList('WDRW') as DocumentList)));
  await logIn(company());
  for (const list of Object.keys(modulePrivileges).map(createListOfModule)) {
    if (list) misjudged.push(...(await findMisjudged(list)));
  }
  expect(misjudged).toEqual([]);
});
