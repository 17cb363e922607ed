import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import {ListPicker} from '../ListPicker';
import {ServerPicker} from '../ServerPicker';

/** All work centres of the company. */
export class WorkCenterPicker extends ServerPicker<{id: number; wcName: string}> {
  constructor(searchHint = t('business:work_center.name_placeholder')) {
    super({
      name: 'WorkCenterPicker',
      endpoint: ServerEndpoints.queryWorkCenterAll,
      toValue: ({id, wcName}) => ({label: wcName, value: id}),
      searchHint,
    });
  }
}

/** The work centres that the user belongs to. */
export class MyWorkCenterPicker extends ListPicker {
  readonly name = 'MyWorkCenterPicker';

  constructor(placeholder = t('business:picker.work_center.placeholder')) {
    super({searchConfig: {placeholder}});
  }

  protected getAll({searchKey = ''}: Params & {searchKey?: string} = {}) {
    const workCenters = LoginDataServiceUtils.getWorkCenters();
    if (!workCenters.length) throw new Error(t('business:picker.work_center.no_auth_error'));
    return workCenters
      .map(({id, wcName}) => ({label: wcName, value: id}))
      .filter(({label}) => label.includes(searchKey));
  }
}
