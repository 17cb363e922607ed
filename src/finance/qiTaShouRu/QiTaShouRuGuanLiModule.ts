import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {QiTaShouRuList} from './QiTaShouRuList';

export class QiTaShouRuGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new QiTaShouRuList(this.code);
  }
}
