import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {SaoMaDenJiChanLiangModule} from './registration/SaoMaDenJiChanLiangModule';

/** What production tasks bring to the modules and to whoever shows them. */
export function registerProduction() {
  registerModules({SMDJCL: () => SaoMaDenJiChanLiangModule});
  registerModuleOpeners({
    RWGL: (navigation) => navigation.navigate('TaskManage', {}),
    WDRW: (navigation) => navigation.navigate('MyTask', {}),
    YZZDYWD: (navigation) => navigation.navigate('YaoZhiZuoDeYeWuDan'),
    SCRYZXGL: (navigation) =>
      navigation.navigate('ShengChanRenYuanZhiXingGuanLi', {initialStatus: 'accepting_orders'}),
  });
}
