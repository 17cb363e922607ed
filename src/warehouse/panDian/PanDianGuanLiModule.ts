import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {PanDianList} from './PanDianList';

export class PanDianGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new PanDianList(this.code);
  }
}
