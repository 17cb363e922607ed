import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {FuKuanList} from './FuKuanList';

export class FuKuanGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new FuKuanList(this.code);
  }
}
