import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {type AddressRow, getAddresses, getRows} from '@/core/state/referenceLists';
import type {AddressValue} from '../../fields/FormFieldAddress';
import {ListPicker} from '../ListPicker';
import {ServerPicker} from '../ServerPicker';

/** Kinds of customers, and their places and contacts. */

/** What kind of company a customer is. */
export class CustomerTypePicker extends ServerPicker<{id: number; typeName: string}> {
  constructor() {
    super({
      name: 'CustomerTypePicker',
      endpoint: ServerEndpoints.queryCustomerTypeValues,
      method: 'get',
      toValue: ({id, typeName}) => ({label: typeName, value: id}),
    });
  }
}

/** How important a customer is. */
export class CustomerLevelPicker extends ServerPicker<{id: number; levelName: string}> {
  constructor() {
    super({
      name: 'CustomerLevelPicker',
      endpoint: ServerEndpoints.queryCustomerLevelValues,
      method: 'get',
      toValue: ({id, levelName}) => ({label: levelName, value: id}),
    });
  }
}

/** The areas that customers live in. */
export class AreaPicker extends ServerPicker<{id: number; areaName: string}> {
  constructor(searchHint = '') {
    super({
      name: 'AreaPicker',
      endpoint: ServerEndpoints.queryAreaList,
      toValue: ({id, areaName}) => ({label: areaName, value: id}),
      searchHint,
    });
  }
}

/** The places of a customer. */
export class AddressPicker extends ListPicker<AddressRow> {
  readonly name = 'AddressPicker';

  constructor(private readonly customerId: number) {
    super();
  }

  protected getAll() {
    return getAddresses(this.customerId);
  }
}

/** A contact, with the place where they are found. */
export type ContactRow = AddressValue & {
  id?: number;
  contactName?: string;
  mobile?: string;
  phone?: string;
  email?: string;
  /** Their QQ number. */
  im?: string;
  sex?: 'MAN' | 'FEMALE' | '';
  /** What they do in the company. */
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
