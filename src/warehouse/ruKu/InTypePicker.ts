import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

/** The types of stock-in: bought, returned, found when counting. */
export class InTypePicker extends ServerPicker<{id: number; typeName: string}> {
  constructor() {
    super({
      name: 'InTypePicker',
      endpoint: ServerEndpoints.queryInType,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
