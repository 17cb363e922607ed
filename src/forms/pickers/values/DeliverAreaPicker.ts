import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';

export type DeliverAreaRow = {
  id: number;
  areaName: string;
  /** Who drives there. */
  sendId?: number;
  sendName?: string;
  /** By the company's own drivers, or by the logistics company that the area is named after. */
  deliType?: 'SELF' | 'LOGI';
};

/** The areas that drivers deliver to. */
export class DeliverAreaPicker extends ServerPicker<DeliverAreaRow> {
  constructor() {
    super({
      name: 'DeliverAreaPicker',
      endpoint: ServerEndpoints.deliverAreaList,
      toValue: ({id, areaName}) => ({label: areaName, value: id}),
      searchHint: t('business:delivery_area.placeholder'),
    });
  }
}
