import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TallySet} from '@/core/state/LoginData';
import {getBankAccounts, getRows} from '@/core/state/referenceLists';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {ListPicker} from '../ListPicker';

/** Tally sets, and the accounts that belong to them. */

/** The tally sets that the user may see. */
export class QueryTallySetPicker extends ListPicker {
  readonly name = 'QueryTallySetPicker';

  protected getAll() {
    return TLTallySetService.allTallySet.map(({id, name}) => ({label: name, value: id}));
  }
}

/** All tally sets of the company. */
export class AllTallySetPicker extends ListPicker<TallySet> {
  readonly name = 'AllTallySetPicker';

  protected async getAll() {
    const rows = await getRows<TallySet>(ServerEndpoints.tallySetListAll);
    return rows.map((row) => ({label: row.name, value: row.id, extra: row}));
  }
}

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
