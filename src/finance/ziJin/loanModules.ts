import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ZiJinJieChuJieRuList} from './ZiJinJieChuJieRuList';

export class ZiJinJieChuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ZiJinJieChuJieRuList('OUT', this.code);
  }
}

export class ZiJinJieRuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new ZiJinJieChuJieRuList('IN', this.code);
  }
}
