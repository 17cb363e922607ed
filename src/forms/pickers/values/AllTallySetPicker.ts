import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TallySet} from '@/core/state/LoginData';
import {getRows} from '@/core/state/referenceLists';
import {ListPicker} from '../ListPicker';

/** All tally sets of the company. */
export class AllTallySetPicker extends ListPicker<TallySet> {
  readonly name = 'AllTallySetPicker';

  protected async getAll() {
    const rows = await getRows<TallySet>(ServerEndpoints.tallySetListAll);
    return rows.map((row) => ({label: row.name, value: row.id, extra: row}));
  }
}
