import {getAddresses, type AddressRow} from '@/core/state/referenceLists';
import {ListPicker} from '../ListPicker';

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
