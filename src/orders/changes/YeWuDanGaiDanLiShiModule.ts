import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {YeWuDanGaiDanLiShiList} from './YeWuDanGaiDanLiShiList';

export class YeWuDanGaiDanLiShiModule extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuDanGaiDanLiShiList(this.code);
  }
}
