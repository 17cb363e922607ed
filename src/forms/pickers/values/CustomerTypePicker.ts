import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; typeName: string};

/** What kind of company a customer is. */
export class CustomerTypePicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: 'CustomerTypePicker',
      endpoint: ServerEndpoints.queryCustomerTypeValues,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
