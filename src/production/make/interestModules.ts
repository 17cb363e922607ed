import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {
  YaoZhiZuoDeYeWuDanListCQWWG,
  YaoZhiZuoDeYeWuDanListDTJH,
  YaoZhiZuoDeYeWuDanListJJ,
  YaoZhiZuoDeYeWuDanListSCJJCQ,
  YaoZhiZuoDeYeWuDanListWKG,
} from './interestLists';

export class YaoZhiZuoDeYeWuDanModuleCQWWG extends DocumentManageModule {
  override getDocumentList() {
    return new YaoZhiZuoDeYeWuDanListCQWWG(this.code);
  }
}

export class YaoZhiZuoDeYeWuDanModuleJJ extends DocumentManageModule {
  override getDocumentList() {
    return new YaoZhiZuoDeYeWuDanListJJ(this.code);
  }
}

export class YaoZhiZuoDeYeWuDanModuleWKG extends DocumentManageModule {
  override getDocumentList() {
    return new YaoZhiZuoDeYeWuDanListWKG(this.code);
  }
}

export class YaoZhiZuoDeYeWuDanModuleSCJJCQ extends DocumentManageModule {
  override getDocumentList() {
    return new YaoZhiZuoDeYeWuDanListSCJJCQ(this.code);
  }
}

export class YaoZhiZuoDeYeWuDanModuleDTJH extends DocumentManageModule {
  override getDocumentList() {
    return new YaoZhiZuoDeYeWuDanListDTJH(this.code);
  }
}
