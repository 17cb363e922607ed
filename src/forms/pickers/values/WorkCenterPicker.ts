import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; wcName: string};

/** All work centres of the company. */
export class WorkCenterPicker extends ServerPicker<Row> {
  constructor(searchHint = t('business:work_center.name_placeholder')) {
    super({
      name: 'WorkCenterPicker',
      endpoint: ServerEndpoints.queryWorkCenterAll,
      toValue: ({id, wcName}) => ({label: wcName, value: id}),
      searchHint,
    });
  }
}
