import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {ChanZhiDetail} from './chanZhi/ChanZhiDetail';
import {ChanZhiManageModule, ChanZhiManageModuleWDCZD} from './chanZhi/chanZhiModules';
import {LingLiaoDetail} from './lingLiao/LingLiaoDetail';
import {
  LingLiaoManageModule,
  LingLiaoManageModuleCJLLCK,
  LingLiaoManageModuleCJLLSH,
  LingLiaoManageModuleWDLLD,
} from './lingLiao/lingLiaoModules';
import {LingLiaoListCJLLCK, LingLiaoListCJLLSH} from './lingLiao/workshopLists';

/** What output records and material requisitions bring to the modules and to whoever shows them. */
export function registerOutput() {
  registerModules({
    CZGL: () => ChanZhiManageModule,
    WDCZD: () => ChanZhiManageModuleWDCZD,
    LLGL: () => LingLiaoManageModule,
    WDLLD: () => LingLiaoManageModuleWDLLD,
    CJLLCK: () => LingLiaoManageModuleCJLLCK,
    CJLLSH: () => LingLiaoManageModuleCJLLSH,
  });
  registerModuleOpeners({
    XZCZ: (navigation) => navigation.navigate('CreateChanZhiDan'),
    XZLL: (navigation) => navigation.navigate('CreateLingLiaoDan'),
  });
  registerDocumentDetails({OV_BILL: () => ChanZhiDetail, GET_BILL: () => LingLiaoDetail});
  registerFigureDetails({
    LingLiaoListCJLLCK: (navigation, {title, initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new LingLiaoListCJLLCK(), initialParams, title}),
    LingLiaoListCJLLSH: (navigation, {title, initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new LingLiaoListCJLLSH(), initialParams, title}),
  });
}
