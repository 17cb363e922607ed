import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ShouHuoList} from './ShouHuoList';

export class WaiXieShouHuoGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ShouHuoList(this.code);
  }
}
