import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {RuKuList} from './RuKuList';

export class RuKuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new RuKuList(this.code);
  }
}
