import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; areaName: string};

/** The areas that drivers deliver to. */
export class DeliverAreaPicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: 'DeliverAreaPicker',
      endpoint: ServerEndpoints.deliverAreaList,
      toValue: ({id, areaName}) => ({label: areaName, value: id}),
      searchHint: t('business:delivery_area.placeholder'),
    });
  }
}
