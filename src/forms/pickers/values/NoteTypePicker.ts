import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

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
