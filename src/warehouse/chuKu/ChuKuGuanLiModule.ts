import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ChuKuList} from './ChuKuList';

export class ChuKuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ChuKuList(this.code);
  }
}
