import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

export type PayModeRow = {
  id: number;
  modeName: string;
  /** Due so many days after the order ("DATE"), or on that day of the month after it. */
  days?: number;
  type?: string;
};

/** How and when a customer pays. Orders work out the settlement date from the row. */
export class PayModePicker extends ServerPicker<PayModeRow> {
  constructor() {
    super({
      name: 'PayModePicker',
      endpoint: ServerEndpoints.queryPayMode,
      toValue: ({id, modeName}) => ({label: modeName, value: id}),
    });
  }
}
