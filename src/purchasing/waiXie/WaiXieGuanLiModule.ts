import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {WaiXieList} from './WaiXieList';

export class WaiXieGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new WaiXieList(this.code);
  }
}
