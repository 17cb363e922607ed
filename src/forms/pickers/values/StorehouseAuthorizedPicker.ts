import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; stoName: string};

/** The warehouses that the user may work with. */
export class StorehouseAuthorizedPicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: t('business:storehouse_authorized_picker.title'),
      endpoint: ServerEndpoints.queryStorehouseAuthorized,
      toValue: ({id, stoName}) => ({label: stoName, value: id}),
      searchHint: t('business:storehouse_authorized_picker.placeholder'),
    });
  }
}
