import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {SongHuoList} from './SongHuoList';

export class SongHuoGuanLiModule extends DocumentManageModule {
  override getDocumentList() {
    return new SongHuoList(this.code);
  }
}
