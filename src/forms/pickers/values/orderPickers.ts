import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {getLadiTypes, type LadiTypeRow} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {ListPicker} from '../ListPicker';
import {ServerPicker} from '../ServerPicker';

/** How an order is paid and delivered. */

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

export type NoteTypeRow = {
  id: number;
  typeName: string;
  /** As a factor: 0.13 for 13 %. */
  taxRate?: number;
};

/** Kinds of invoices. Orders work out the tax from the row. */
export class NoteTypePicker extends ServerPicker<NoteTypeRow> {
  constructor() {
    super({
      name: 'NoteTypePicker',
      endpoint: ServerEndpoints.queryNoteTypes,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}

/** How goods reach the customer. */
export class LadiTypePicker extends ListPicker<LadiTypeRow> {
  readonly name = t('business:ladi_type_picker.title');

  protected getAll() {
    return getLadiTypes();
  }
}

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
