import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '@/forms/pickers/ServerPicker';

/** The types of stock-out: sold, used in production. */
export class OutTypePicker extends ServerPicker<{id: number; typeName: string}> {
  constructor() {
    super({
      name: 'OutTypePicker',
      endpoint: ServerEndpoints.queryOutType,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
