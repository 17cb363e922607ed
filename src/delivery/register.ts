import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {
  SongHuoGuanLiModuleWDSHD,
  SongHuoListWDSHD,
  SongHuoListWDSHRWQS,
  SongHuoListWDSHRWWQS,
} from './lists/myDeliveryLists';
import {SongHuoGuanLiModule} from './lists/SongHuoGuanLiModule';
import {SongHuoList} from './lists/SongHuoList';
import {SongHuoListSHRW} from './lists/SongHuoListSHRW';
import {SongHuoListSHRWKB} from './lists/SongHuoListSHRWKB';
import {SaoMaQianShouModule, SaoMaSongHuoModule} from './scan/scanModules';
import {SongHuoDetail} from './songHuo/SongHuoDetail';

type DeliveryAreaParams = {deliverAreaId: number; deliverAreaName: string};

/** What deliveries bring to the modules and to whoever shows them. */
export function registerDelivery() {
  registerModules({
    WHGL: () => SongHuoGuanLiModule,
    WDSHD: () => SongHuoGuanLiModuleWDSHD,
    SMSH: () => SaoMaSongHuoModule,
    SMQS: () => SaoMaQianShouModule,
  });
  registerModuleOpeners({XZSWD: (navigation) => navigation.navigate('CreateSongHuoDan', {})});
  registerDocumentDetails({DELIVER_BILL: () => SongHuoDetail});
  // The head of delivery (送货负责人) finds all of them, the others their own.
  registerSearchLists({
    delivery_bill: (role) => (role === 'SHFZR' ? new SongHuoList() : new SongHuoListWDSHD('WDSHD')),
  });
  registerFigureDetails({
    SongHuoListSHRWKB: (navigation, {tag = '', initialParams}) => {
      const documentList = new SongHuoListSHRWKB('SHRWKB', `${tag}`);
      navigation.navigate('DocumentList', {documentList, initialParams});
    },
    SongHuoListWDSHRWQS: (navigation, {title, initialParams}) => {
      const documentList = new SongHuoListWDSHRWQS(undefined, title);
      navigation.navigate('DocumentList', {documentList, initialParams});
    },
    SongHuoListWDSHRWWQS: (navigation, {title, initialParams}) => {
      const documentList = new SongHuoListWDSHRWWQS(undefined, title);
      navigation.navigate('DocumentList', {documentList, initialParams});
    },
    SongHuoListSHRW: (navigation, {initialParams}) => {
      const {deliverAreaId: id, deliverAreaName: areaName} = initialParams as DeliveryAreaParams;
      const documentList = new SongHuoListSHRW(undefined, {id, areaName});
      navigation.navigate('DocumentList', {documentList, initialParams});
    },
  });
}
