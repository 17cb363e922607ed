import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {KuCunChaXunList} from './KuCunChaXunList';
import {KuCunChaXunListDYAQKC, KuCunChaXunListGYAQKC} from './limitLists';

export class KuCunChaXunModule extends DocumentManageModule {
  override getDocumentList() {
    return new KuCunChaXunList(this.code);
  }
}

export class KuCunChaXunModuleDYAQKC extends DocumentManageModule {
  override getDocumentList() {
    return new KuCunChaXunListDYAQKC(this.code);
  }
}

export class KuCunChaXunModuleGYAQKC extends DocumentManageModule {
  override getDocumentList() {
    return new KuCunChaXunListGYAQKC(this.code);
  }
}
