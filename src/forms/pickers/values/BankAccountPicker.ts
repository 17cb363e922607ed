import {getBankAccounts} from '@/core/state/referenceLists';
import {ListPicker} from '../ListPicker';

/** The accounts of a tally set; of all that the user has while it is not known. */
export class BankAccountPicker extends ListPicker {
  readonly name = 'BankAccountPicker';

  constructor(
    /** Forms change it when the user chooses another tally set. */
    public tallySetId?: number,
    public eventType?: string,
  ) {
    super();
  }

  protected getAll() {
    return getBankAccounts(this.tallySetId, this.eventType);
  }
}
