import {TLRoleService} from '@/core/state/TLRoleService';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {YeWuListJTCH, YeWuListMTCH} from './shipmentLists';
import {YeWuListCQWSH} from './YeWuListCQWSH';
import {YeWuListWGWSH} from './YeWuListWGWSH';

/** Who sees overdue orders how depends on the role that the user has taken when the list opens. */
export class YeWuGuanLiModuleCQWSH extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListCQWSH(TLRoleService.activeRole?.code);
  }
}

export class YeWuGuanLiModuleWGWSH extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListWGWSH(this.code);
  }
}

export class YeWuGuanLiModuleJTCH extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListJTCH(this.code);
  }
}

export class YeWuGuanLiModuleMTCH extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListMTCH(this.code);
  }
}
