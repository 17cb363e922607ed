import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {CreateChuKuDanCJLLCK} from '@/warehouse/chuKu/CreateChuKuDanCJLLCK';
import type {LingLiaoDanModel} from './LingLiaoDanModel';
import {LingLiaoFilterForm} from './LingLiaoFilterForm';
import {lingLiaoDays, LingLiaoList, lingLiaoSorts} from './LingLiaoList';

/** What the workshop has asked for and the warehouse is to issue. The boards name it by a tile of theirs. */
export class LingLiaoListCJLLCK extends LingLiaoList {
  override fixedParams = {eventType: 'GET_STUFF_OUT'};
  override filterForm = () => new LingLiaoFilterForm({creator: true});
  override quickFilters = () => [lingLiaoSorts()];
  override operations = (): DocumentOperation<LingLiaoDanModel>[] => [new LingLiaoChuKuOperation(true)];
  override createModuleCode = undefined;
  override days = lingLiaoDays().ofWhatWaits();

  constructor(override readonly documentListName?: string) {
    super('LLGL_CJLLCK');
  }
}

/** Opens the stock-out of what is still to be issued. */
class LingLiaoChuKuOperation extends DocumentOperationRouter<LingLiaoDanModel> {
  override readonly name = t('business:operations.ling_liao_chu_ku.name');
  override readonly type = 'none';
  override readonly colorScheme = 'gray';

  override isValid() {
    return true;
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<LingLiaoDanModel>[]) {
    if (target) navigation.navigate('CreateDocument', {creater: new CreateChuKuDanCJLLCK(target)});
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
  override days = lingLiaoDays().ofWhatWaits();

  constructor() {
    super('CJLLSH');
  }
}
