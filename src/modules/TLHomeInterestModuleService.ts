import {createServiceHook} from '@/core/state/createServiceHook';
import {stored} from '@/core/state/stored';
import {HomeModuleService} from './HomeModuleService';
import type {Module} from './Module';

class HomeInterestModuleService extends HomeModuleService {
  protected override choice = stored.homeInterestModule;
  protected override defaults = {
    LB: 'DSH CQWWG LSYJ GJTX CEDTX DTJH SCJJCQ AZJJCQ AZYCQ CQWSH WGWSH',
    SCFZR: 'JJ WKG DTJH CQWWG SCJJCQ',
    SHFZR: 'JTCH MTCH CQWSH',
    AZFZR: 'AZJJCQ AZYCQ',
    AZY: 'AZRWGH AZJJCQ',
    CGY: 'DYAQKC GYAQKC',
    XSFZR: 'DSH LSYJ GJTX CEDTX',
    XSY: 'LSYJ GJTX CEDTX',
    GDY: 'DSH SCJJCQ CQWWG JTCH MTCH CQWSH AZJJCQ AZYCQ',
    CGZY: 'DYAQKC GYAQKC',
    CW: 'DSH CEDTX DYAQKC GYAQKC',
  };

  load(userKey: string, roleCode: string, modules: Module[]) {
    const entries = modules.filter(({groupId, type}) => groupId === 1 && type === 1);
    return this.choose(userKey, roleCode, entries);
  }
}

/** The entries of the home screen that count what awaits the user. */
export const TLHomeInterestModuleService = new HomeInterestModuleService();

export const useHomeInterestModules = createServiceHook(
  TLHomeInterestModuleService,
  'changed',
  () => TLHomeInterestModuleService.activeModules,
);
