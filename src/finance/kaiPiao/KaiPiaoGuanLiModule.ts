import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {KaiPiaoList} from './KaiPiaoList';

export class KaiPiaoGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new KaiPiaoList(this.code);
  }
}
