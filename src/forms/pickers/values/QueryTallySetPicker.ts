import {TLTallySetService} from '@/core/state/TLTallySetService';
import {ListPicker} from '../ListPicker';

/** The tally sets that the user may see. */
export class QueryTallySetPicker extends ListPicker {
  readonly name = 'QueryTallySetPicker';

  protected getAll() {
    return TLTallySetService.allTallySet.map(({id, name}) => ({label: name, value: id}));
  }
}
