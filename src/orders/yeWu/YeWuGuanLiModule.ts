import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {YeWuList} from './YeWuList';

export class YeWuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuList(this.code, undefined, true);
  }
}
