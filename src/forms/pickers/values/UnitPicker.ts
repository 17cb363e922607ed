import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';

type Row = {unitName: string};

/** Units of amount. Records know a unit by its name alone. */
export class UnitPicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: t('business:unit_picker.title'),
      endpoint: ServerEndpoints.unitList,
      toValue: ({unitName}) => ({label: unitName, value: unitName}),
      searchHint: t('business:unit_picker.placeholder'),
    });
  }
}
