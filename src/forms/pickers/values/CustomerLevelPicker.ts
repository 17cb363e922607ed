import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; levelName: string};

/** How important a customer is. */
export class CustomerLevelPicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: 'CustomerLevelPicker',
      endpoint: ServerEndpoints.queryCustomerLevelValues,
      method: 'get',
      toValue: ({id, levelName}) => ({label: levelName, value: id}),
    });
  }
}
