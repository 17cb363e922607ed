import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {AnZhuangDetail} from './anZhuang/AnZhuangDetail';
import {AnZhuangGuanLiModule} from './anZhuang/AnZhuangGuanLiModule';
import {AnZhuangList} from './anZhuang/AnZhuangList';

/** What installations bring to the modules and to whoever shows them. */
export function registerInstallation() {
  registerModules({AZGL: () => AnZhuangGuanLiModule});
  registerModuleOpeners({XZAZD: (navigation) => navigation.navigate('CreateAnZhuangDan', {})});
  registerDocumentDetails({SETU_BILL: () => AnZhuangDetail});
  // Installers find their own orders, whose list is still to come.
  registerSearchLists({
    installation_bill: (role) => (role === 'AZFZR' ? new AnZhuangList('AZGL') : undefined),
  });
}
