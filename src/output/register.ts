import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {ChanZhiDetail} from './chanZhi/ChanZhiDetail';
import {ChanZhiManageModule, ChanZhiManageModuleWDCZD} from './chanZhi/chanZhiModules';
import {opensAs, outputDetails} from './chanZhiMingXi/openOutputDetails';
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
  const {ChanZhiMingXi, SongHuoChanZhiMingXi, AnZhuangChanZhiMingXi} = outputDetails;
  registerModuleOpeners({
    XZCZ: (navigation) => navigation.navigate('CreateChanZhiDan'),
    XZLL: (navigation) => navigation.navigate('CreateLingLiaoDan'),
    YGSCCZMXB: opensAs(ChanZhiMingXi, 'SCFZR', 'SCY'),
    YGSHCZMXB: opensAs(SongHuoChanZhiMingXi, 'SHFZR', 'SHY'),
    YGAZCZMXB: opensAs(AnZhuangChanZhiMingXi, 'AZFZR', 'AZY'),
  });
  registerDocumentDetails({OV_BILL: () => ChanZhiDetail, GET_BILL: () => LingLiaoDetail});
  registerFigureDetails({
    ...outputDetails,
    LingLiaoListCJLLCK: (navigation, {title, initialParams}) =>
      navigation.push('DocumentList', {documentList: new LingLiaoListCJLLCK(), initialParams, title}),
    LingLiaoListCJLLSH: (navigation, {title, initialParams}) =>
      navigation.push('DocumentList', {documentList: new LingLiaoListCJLLSH(), initialParams, title}),
  });
}
