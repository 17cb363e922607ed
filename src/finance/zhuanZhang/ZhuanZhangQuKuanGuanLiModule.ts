import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ZhuanZhangQuKuanList} from './ZhuanZhangQuKuanList';

export class ZhuanZhangQuKuanGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ZhuanZhangQuKuanList(this.code);
  }
}
