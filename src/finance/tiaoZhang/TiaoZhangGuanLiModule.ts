import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {TiaoZhangList} from './TiaoZhangList';

export class TiaoZhangGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new TiaoZhangList(this.code);
  }
}
