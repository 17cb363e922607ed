import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners} from '@/modules/registerModules';
import {LingLiaoDetail} from './lingLiao/LingLiaoDetail';

/** What output records and material requisitions bring to the modules and to whoever shows them. */
export function registerOutput() {
  registerModuleOpeners({
    XZCZ: (navigation) => navigation.navigate('CreateChanZhiDan'),
    XZLL: (navigation) => navigation.navigate('CreateLingLiaoDan'),
  });
  registerDocumentDetails({GET_BILL: () => LingLiaoDetail});
}
