import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {getRows} from '@/core/state/referenceLists';
import type {AddressValue} from '../../fields/FormFieldAddress';
import {ListPicker} from '../ListPicker';

/** A contact, with the place where he is found. */
export type ContactRow = AddressValue & {
  id?: number;
  contactName?: string;
  mobile?: string;
  phone?: string;
  email?: string;
  /** His QQ number. */
  im?: string;
  sex?: 'MAN' | 'FEMALE' | '';
  /** What he does in the company. */
  possie?: string;
  isMain?: 'Y' | 'N' | '';
  /** The same text under two names: read either, write both. */
  remark?: string;
  mark?: string;
};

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
