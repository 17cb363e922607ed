import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {LingLiaoFilterForm} from './LingLiaoFilterForm';
import {LingLiaoList, lingLiaoSorts} from './LingLiaoList';

/** What the workshop has asked for and the warehouse is to issue. The boards name it by a tile of theirs. */
export class LingLiaoListCJLLCK extends LingLiaoList {
  override fixedParams = {eventType: 'GET_STUFF_OUT'};
  override filterForm = () => new LingLiaoFilterForm({creator: true});
  override quickFilters = () => [lingLiaoSorts()];
  override operations = () => [];
  override createModuleCode = undefined;

  constructor(override readonly documentListName?: string) {
    super('LLGL_CJLLCK');
  }
}

/** What the workshop has asked for and nobody has examined yet. */
export class LingLiaoListCJLLSH extends LingLiaoList {
  override defaultParams = {examined: 'N'};
  override quickFilters = () => [];
  override operations = () => [
    new ExaminedOperation('LLGL', 'EXAM', 'update', true),
    new ExaminedOperation('LLGL', 'UNEXAM', 'update', true),
  ];
  override createModuleCode = undefined;

  constructor() {
    super('CJLLSH');
  }
}
