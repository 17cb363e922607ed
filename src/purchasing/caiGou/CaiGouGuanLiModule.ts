import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {CaiGouTuiHuoList} from './CaiGouTuiHuoList';

export class CaiGouGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new CaiGouTuiHuoList('BUY');
  }
}

export class TuiHuoGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new CaiGouTuiHuoList('BACK');
  }
}
