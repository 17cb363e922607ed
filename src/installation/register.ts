import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {AnZhuangDetail} from './anZhuang/AnZhuangDetail';
import {AnZhuangGuanLiModule, AnZhuangList} from './lists/AnZhuangList';
import {AnZhuangListAZRWKB} from './lists/AnZhuangListAZRWKB';
import {AnZhuangGuanLiModuleAZRWGH} from './lists/AnZhuangListAZRWGH';
import {AnZhuangListYWG} from './lists/AnZhuangListYWG';
import {AnZhuangRenYuanList} from './lists/AnZhuangRenYuanList';
import {AnZhuangWanGongTuModule} from './lists/AnZhuangWanGongTuList';
import {AnZhuangGuanLiModuleWDAZD, AnZhuangListWDAZD, AnZhuangListWDAZRW} from './lists/myInstallationLists';
import {AnZhuangGuanLiModuleAZJJCQ, AnZhuangGuanLiModuleAZYCQ} from './lists/overdueInstallationLists';
import {AnZhuangSaoMaPaiZhaoModule, AnZhuangSaoMaWanGongModule} from './scan/scanModules';

/** What installations bring to the modules and to whoever shows them. */
export function registerInstallation() {
  registerModules({
    AZGL: () => AnZhuangGuanLiModule,
    WDAZD: () => AnZhuangGuanLiModuleWDAZD,
    AZJJCQ: () => AnZhuangGuanLiModuleAZJJCQ,
    AZYCQ: () => AnZhuangGuanLiModuleAZYCQ,
    AZRWGH: () => AnZhuangGuanLiModuleAZRWGH,
    GZT_AZRWGH: () => AnZhuangGuanLiModuleAZRWGH,
    AZWGTLB: () => AnZhuangWanGongTuModule,
    AZSMWG: () => AnZhuangSaoMaWanGongModule,
    AZSMPZ: () => AnZhuangSaoMaPaiZhaoModule,
  });
  registerModuleOpeners({XZAZD: (navigation) => navigation.navigate('CreateAnZhuangDan', {})});
  registerDocumentDetails({SETU_BILL: () => AnZhuangDetail});
  // The head of installation (安装负责人) finds all of them, the others their own.
  registerSearchLists({
    installation_bill: (role) =>
      role === 'AZFZR' ? new AnZhuangList('AZGL') : new AnZhuangListWDAZD('WDAZD'),
  });
  registerFigureDetails({
    AnZhuangListAZRWKB: (navigation, {tag = '', initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new AnZhuangListAZRWKB(`${tag}`), initialParams}),
    AnZhuangListYWG: (navigation, {initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new AnZhuangListYWG(), initialParams}),
    AnZhuangListWDAZRW: (navigation, {tag = '', title, initialParams}) => {
      const documentList = new AnZhuangListWDAZRW(`${tag}`);
      navigation.navigate('DocumentList', {documentList, title, initialParams});
    },
    AnZhuangRenYuanList: (navigation, {title, initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new AnZhuangRenYuanList(title), initialParams}),
  });
}
