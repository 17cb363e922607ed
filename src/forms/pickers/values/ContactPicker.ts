import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {getRows} from '@/core/state/referenceLists';
import {ListPicker} from '../ListPicker';

export type ContactRow = {id?: number; contactName?: string; mobile?: string; address?: string};

/** The people to talk to at a customer. */
export class ContactPicker extends ListPicker<ContactRow> {
  readonly name = 'ContactPicker';

  constructor(private readonly customerId: number) {
    super();
  }

  protected async getAll() {
    const rows = await getRows<ContactRow>(`${ServerEndpoints.contactList}/${this.customerId}`);
    return rows.map((row) => ({label: row.contactName ?? '', value: row.id ?? 0, extra: row}));
  }
}
