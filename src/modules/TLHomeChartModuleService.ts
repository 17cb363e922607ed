import {createServiceHook} from '@/core/state/createServiceHook';
import {stored} from '@/core/state/stored';
import {HomeChartModule} from './HomeChartModule';
import {HomeModuleService} from './HomeModuleService';
import type {Module} from './Module';
import {jfChartModuleCodeSet} from './TLChartModuleService';

class HomeChartModuleService extends HomeModuleService<HomeChartModule> {
  protected override choice = stored.homeChartModule;
  protected override defaults = {
    LB: 'XSZB XJSZ XSQS YSYFYE FYZCGC XMYYZB KHLBXSZB YSZLFB KHYSPH YWDYJPH SCRYCZPH YGCZPH YGJFPH XMXSPH KHXSPH KHHKPH',
    SCFZR: 'SCRWKB SCRYZXKB SCRYCZPH',
    SCY: 'WDRWKB',
    SHFZR: 'SHRWKB SHRW SHRYCZPH',
    SHY: 'WDSHRW',
    AZFZR: 'AZRWKB AZRYZXKB AZRYCZPH',
    AZY: 'WDAZRW',
    CGY: 'CLKKB',
    XSFZR: 'XSZB YWDYJPH KHLBXSZB KHYSPH KHXSPH KHHKPH XMXSPH XMYYZB XSQS',
    XSY: 'XSZB',
    GDY: 'AZRWKB SHRWKB SHRW',
  };

  load(userKey: string, roleCode: string, hasJf: boolean, modules: Module[]) {
    const charts = modules
      .filter((module) => module instanceof HomeChartModule)
      .filter(({ishStat, code}) => ishStat === 'Y' && (hasJf || !jfChartModuleCodeSet.has(code)));
    return this.choose(userKey, roleCode, charts);
  }
}

/** The chart rows of the home screen. */
export const TLHomeChartModuleService = new HomeChartModuleService();

export const useHomeChartModules = createServiceHook(
  TLHomeChartModuleService,
  'changed',
  () => TLHomeChartModuleService.activeModules,
);
