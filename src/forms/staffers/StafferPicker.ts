import {nameWithDepartment} from '@/core/util/joinedTexts';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {StafferRecord} from '@/core/state/referenceLists';
import {ServerPicker} from '../pickers/ServerPicker';

/** The staff as a plain list with a search box. The screen's parameters may narrow it, as `procId` does. */
export class StafferPicker extends ServerPicker<StafferRecord> {
  constructor(placeholder = '') {
    super({
      name: 'StafferPicker',
      endpoint: ServerEndpoints.stafferList,
      searchHint: placeholder,
      toValue: ({id, stafferName, departmentName}) => ({
        label: nameWithDepartment(stafferName, departmentName),
        value: id,
      }),
    });
  }
}
