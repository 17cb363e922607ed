import {createServiceHook} from './createServiceHook';
import {StatefulService} from './StatefulService';
import {stored} from './stored';

/** A department as a picker hands it over: its name and its id. */
export type Department = {label: string; value: number | string};

/** The department that the home summaries cover; at first the user's own. */
class MyDepartmentService extends StatefulService<Department | undefined> {
  constructor() {
    super(undefined);
  }

  get department() {
    return this.state;
  }

  load(userKey: string, defaultDepartment: Department) {
    return this.become(async () => (await stored.myDepartment.get(userKey)) ?? defaultDepartment);
  }

  setDepartment(userKey: string, department: Department) {
    return this.become(async () => {
      await stored.myDepartment.set(department, userKey);
      return department;
    });
  }
}

export const TLMyDepartmentService = new MyDepartmentService();

export const useMyDepartment = createServiceHook(
  TLMyDepartmentService,
  'changed',
  () => TLMyDepartmentService.department,
);
