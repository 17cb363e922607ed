import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ShouKuanList} from './ShouKuanList';

export class ShouKuanGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ShouKuanList(this.code);
  }
}
