import type {Module} from './Module';
import {ModuleGroupService} from './ModuleGroupService';

class WorkBenchModuleService extends ModuleGroupService {
  protected override groupId = 2;
  protected override order = {
    KHYW: 'WDKH KHGL GHKH JGSC BJGL WDBJD YWGL WDYWD WHGL WDSHD AZGL WDAZD GZT_AZRWGH AZWGTLB',
    ZZ: 'YZZDYWD RWGL SCRYZXGL WDRW XZLL LLGL',
    WWGL: 'WXSGL YWXDYWD WXGL WXSHGL',
    JHGL: 'GYSGL CGDGL THGL CGMXB CGHZB',
    GCGL: 'RKGL CKGL DBGL PDGL KCCX CJLLCK',
    ZWGL: 'SKGL QTSLGL KPGL FKGL FYGL WDFYD TZGL ZZQKGL ZJJRGL ZJJCGL',
    JXGL: 'CZGL WDCZD',
    QTGL: '',
  };

  get workBenchModuleGroups() {
    return this.state;
  }

  load(modules: Module[]) {
    this.arrange(modules);
  }
}

/** The module groups of the workbench tab. */
export const TLWorkBenchModuleService = new WorkBenchModuleService();
