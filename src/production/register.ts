import {registerSearchLists} from '@/documents/lists/searchLists';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {
  YaoZhiZuoDeYeWuDanModuleCQWWG,
  YaoZhiZuoDeYeWuDanModuleDTJH,
  YaoZhiZuoDeYeWuDanModuleJJ,
  YaoZhiZuoDeYeWuDanModuleSCJJCQ,
  YaoZhiZuoDeYeWuDanModuleWKG,
} from './make/interestModules';
import {YaoZhiZuoDeYeWuDanList} from './make/YaoZhiZuoDeYeWuDanList';
import {SaoMaDenJiChanLiangModule} from './registration/SaoMaDenJiChanLiangModule';
import {RenWuList} from './tasks/RenWuList';
import {WoDeRenWuList} from './tasks/WoDeRenWuList';
import {SaoMaChaXunJinDuModule, SaoMaKaiGongModule, SaoMaWanGongModule} from './scan/scanModules';
import type {StaffTab} from './staff/ShengChanRenYuanZhiXingGuanLiScreen';

/** What production tasks bring to the modules and to whoever shows them. */
export function registerProduction() {
  registerModules({
    CQWWG: () => YaoZhiZuoDeYeWuDanModuleCQWWG,
    JJ: () => YaoZhiZuoDeYeWuDanModuleJJ,
    WKG: () => YaoZhiZuoDeYeWuDanModuleWKG,
    SCJJCQ: () => YaoZhiZuoDeYeWuDanModuleSCJJCQ,
    DTJH: () => YaoZhiZuoDeYeWuDanModuleDTJH,
    SMKG: () => SaoMaKaiGongModule,
    SMWG: () => SaoMaWanGongModule,
    SMCXJD: () => SaoMaChaXunJinDuModule,
    SMDJCL: () => SaoMaDenJiChanLiangModule,
  });
  registerModuleOpeners({
    RWGL: (navigation) => navigation.navigate('TaskManage', {}),
    WDRW: (navigation) => navigation.navigate('MyTask', {}),
    YZZDYWD: (navigation) => navigation.navigate('YaoZhiZuoDeYeWuDan'),
    SCRYZXGL: (navigation) =>
      navigation.navigate('ShengChanRenYuanZhiXingGuanLi', {initialStatus: 'accepting_orders'}),
  });
  // The head of production (生产负责人) finds all tasks, the others their own.
  registerSearchLists({
    pending_business_bill: () => new YaoZhiZuoDeYeWuDanList('YZZDYWD'),
    production_task: (role) => (role === 'SCFZR' ? new RenWuList('RWGL') : new WoDeRenWuList('WDRW')),
  });
  registerFigureDetails({
    TaskManage: (navigation, {tag, initialParams}) =>
      navigation.navigate('TaskManage', {originType: 'HOME', initialIndex: Number(tag), initialParams}),
    MyTask: (navigation, {tag, initialParams}) =>
      navigation.navigate('MyTask', {originType: 'HOME', initialIndex: Number(tag), initialParams}),
    ShengChanRenYuanZhiXingGuanLi: (navigation, {tag, initialParams}) =>
      navigation.navigate('ShengChanRenYuanZhiXingGuanLi', {
        initialStatus: tag as StaffTab,
        initialParams,
        originType: 'HOME',
      }),
  });
}
