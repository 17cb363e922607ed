import type {QueryClient} from '@tanstack/react-query';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {getRows, type DepartmentRecord} from '@/core/state/referenceLists';
import {stored} from '@/core/state/stored';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {WorkQueue} from '@/core/util/WorkQueue';
import {changeLanguage} from '@/i18n/LocalizationSetup';
import {LoginUtils} from '../login/LoginUtils';

/** Of two changes, the later one is asked for last. */
const renewals = new WorkQueue();

/** Changes the language of the app, and asks again for all that the server has said in the old one. */
export function speakLanguage(tag: string, client: QueryClient) {
  void renewals.run(async () => {
    await renameDepartments().catch(() => {}); // without an answer the old names serve on
    await LoginUtils.updatePermission(LoginDataServiceUtils.getPrivilegeVersion());
    // The home screen has begun anew with the rights: what it is loading needn't be asked for again.
    await client.invalidateQueries({}, {cancelRefetch: false});
  });
  return changeLanguage(tag);
}

/** The user's own department is known by its name at the login, and the chosen one by its name at the choice. */
async function renameDepartments() {
  const departments = await getRows<DepartmentRecord>(ServerEndpoints.queryAllDepartment);
  const nameOf = (id?: number | string) => departments.find((one) => one.id === id)?.departmentName;
  const {loginData} = TLLoginDataService;
  if (!loginData) return;
  const {departmentId, departmentName} = loginData;
  await TLLoginDataService.update({...loginData, departmentName: nameOf(departmentId) ?? departmentName});
  const userKey = LoginDataServiceUtils.getUserUniqueId();
  const chosen = await stored.myDepartment.get(userKey);
  const label = nameOf(chosen?.value);
  if (chosen && label) await stored.myDepartment.set({...chosen, label}, userKey);
}
