import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {AnZhuangList} from './AnZhuangList';

export class AnZhuangGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new AnZhuangList(this.code);
  }
}
