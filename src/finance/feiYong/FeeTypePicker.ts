import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

export type FeeType = {id: number; typeName: string};

/** What money is spent for. The tally sets that the user looks at decide, not that of the expense. */
export class FeeTypePicker extends ServerPicker<FeeType> {
  constructor() {
    super({
      name: 'FeeTypePicker',
      endpoint: ServerEndpoints.feeTypeList,
      searchHint: t('business:picker.fee_type.placeholder'),
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
