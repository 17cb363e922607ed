import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {SongHuoGuanLiModule} from './lists/SongHuoGuanLiModule';
import {SongHuoDetail} from './songHuo/SongHuoDetail';

/** What deliveries bring to the modules and to whoever shows them. */
export function registerDelivery() {
  registerModules({WHGL: () => SongHuoGuanLiModule});
  registerModuleOpeners({XZSWD: (navigation) => navigation.navigate('CreateSongHuoDan', {})});
  registerDocumentDetails({DELIVER_BILL: () => SongHuoDetail});
}
