import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {FeiYongList, FeiYongListWDFYD} from './FeiYongList';

export class FeiYongGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new FeiYongList(this.code);
  }
}

export class FeiYongGuanLiModuleWDFYD extends DocumentManageModule {
  override getDocumentList() {
    return new FeiYongListWDFYD(this.code);
  }
}
