import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; typeName: string; taxRate?: number};

/** Kinds of invoices. Orders work out the tax from the row. */
export class NoteTypePicker extends ServerPicker<Row> {
  constructor() {
    super({
      name: 'NoteTypePicker',
      endpoint: ServerEndpoints.queryNoteTypes,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}
