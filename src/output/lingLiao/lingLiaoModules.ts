import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {moduleName} from '@/modules/moduleGroups';
import {LingLiaoList, LingLiaoListWDLLD} from './LingLiaoList';
import {LingLiaoListCJLLCK, LingLiaoListCJLLSH} from './workshopLists';

export class LingLiaoManageModule extends DocumentManageModule {
  override getDocumentList() {
    return new LingLiaoList(this.code);
  }
}

export class LingLiaoManageModuleWDLLD extends DocumentManageModule {
  override getDocumentList() {
    return new LingLiaoListWDLLD(this.code);
  }
}

export class LingLiaoManageModuleCJLLCK extends DocumentManageModule {
  override getDocumentList() {
    return new LingLiaoListCJLLCK(moduleName(this.code));
  }
}

export class LingLiaoManageModuleCJLLSH extends DocumentManageModule {
  override getDocumentList() {
    return new LingLiaoListCJLLSH();
  }
}
