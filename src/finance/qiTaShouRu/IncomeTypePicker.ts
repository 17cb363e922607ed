import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

/** Where the money comes from: scrap, rent, interest. */
export class IncomeTypePicker extends ServerPicker<{id: number; typeName: string}> {
  constructor() {
    super({
      name: 'IncomeTypePicker',
      endpoint: ServerEndpoints.queryIncomeType,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
