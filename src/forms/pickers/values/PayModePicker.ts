import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; modeName: string; days?: number; type?: string};

/** How and when a customer pays. Orders work out the settlement date from the row. */
export class PayModePicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: 'PayModePicker',
      endpoint: ServerEndpoints.queryPayMode,
      toValue: ({id, modeName}) => ({label: modeName, value: id}),
    });
  }
}
