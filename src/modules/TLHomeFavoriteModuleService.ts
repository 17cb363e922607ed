import {createServiceHook} from '@/core/state/createServiceHook';
import {stored} from '@/core/state/stored';
import {HomeModuleService} from './HomeModuleService';
import type {Module} from './Module';

class HomeFavoriteModuleService extends HomeModuleService {
  protected override choice = stored.homeFavoriteModule;
  protected override defaults = {
    SCFZR: 'YZZDYWD SMKG SMDJCL SMWG SMCXJD XZCZ XZLL WDLLD LLGL',
    SCY: 'SMDJCL SMCXJD YZZDYWD XZLL WDLLD',
    SHFZR: 'SMSH SMQS WDFYD WDCZD',
    SHY: 'SMSH SMQS SMSK XZCZ XZFYD WDSHD WDCZD WDFYD',
    AZFZR: 'AZSMWG XZLL WDAZD WDLLD WDCZD WDFYD',
    AZY: 'AZSMWG WDAZD WDCZD WDFYD',
    CGY: 'XZRKD XZCKD XZDBD KCCX RKGL CKGL DBGL PDGL',
    XSFZR: 'XZKH XZBJD XZYWD XZCZ XZFYD WDKH BJGL YWGL WDCZD WDFYD JGSC',
    XSY: 'XZKH XZBJD XZYWD XZCZ XZFYD WDKH WDBJD WDYWD WDCZD WDFYD JGSC',
    GDY: 'XZSWD XZAZD XZWXD YWGL WHGL AZGL WXGL YWXDYWD WXSHGL WXSGL WDKH',
    CGZY: 'XZCGD YFZK GYSGL CGDGL THGL CGMXB CGHZB KCCX',
    CW: 'KHYSK YFZK XJYH KCCX',
  };

  load(userKey: string, roleCode: string, modules: Module[]) {
    const quickApps = modules.filter(({ishApp}) => ishApp === 'Y');
    return this.choose(userKey, roleCode, quickApps);
  }
}

/** The quick apps of the home screen. */
export const TLHomeFavoriteModuleService = new HomeFavoriteModuleService();

export const useHomeFavoriteModules = createServiceHook(
  TLHomeFavoriteModuleService,
  'changed',
  () => TLHomeFavoriteModuleService.activeModules,
);
