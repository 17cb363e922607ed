import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {DiaoBoList} from './DiaoBoList';

export class DiaoBoGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new DiaoBoList(this.code);
  }
}
