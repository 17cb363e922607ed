import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {ChanZhiList, ChanZhiListWDCZD} from './ChanZhiList';

export class ChanZhiManageModule extends DocumentManageModule {
  override getDocumentList() {
    return new ChanZhiList(this.code);
  }
}

export class ChanZhiManageModuleWDCZD extends DocumentManageModule {
  override getDocumentList() {
    return new ChanZhiListWDCZD(this.code);
  }
}
