import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import type {DepartmentRecord} from '@/core/state/referenceLists';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {toTreeValue, TreePicker} from '../TreePicker';

type Row = DepartmentRecord & {pid?: number | null};

abstract class DepartmentsPicker extends TreePicker<Row> {
  constructor(name: string, endpoint: string) {
    super({name, endpoint, method: 'get', toValue: (row) => toTreeValue(row.departmentName, row)});
  }

  protected override arrange(rows: Row[]) {
    return super.arrange(rows.map((row) => ({...row, pid: row.parentId})));
  }
}

/** All departments of the company. */
export class DepartmentPicker extends DepartmentsPicker {
  constructor() {
    super('DepartmentPicker', ServerEndpoints.queryAllDepartment);
  }
}

/** The user's own department and those below it. */
export class MyDepartmentPicker extends DepartmentsPicker {
  constructor() {
    const departmentId = TLLoginDataService.loginData?.departmentId ?? -1;
    super('MyDepartmentPicker', `${ServerEndpoints.queryMyDepartment}/${departmentId}`);
  }
}

/** For output and who made it: some users see that of their own departments only. */
export const createOutputDepartmentPicker = () =>
  OperationService.hasOperation('OUTP_SELF_DEPA') ? new MyDepartmentPicker() : new DepartmentPicker();
