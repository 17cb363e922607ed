import type {Module} from './Module';
import {ModuleGroupService} from './ModuleGroupService';

/** Charts of the staff points, which not every server has. */
export const jfChartModuleCodeSet = new Set(['YGJFPH']);

class ChartModuleService extends ModuleGroupService {
  protected override groupId = 3;
  protected override order = {
    YY: 'XSZB XSQS XMYYZB XMXSPH',
    YSYF: '',
    YG: 'YGCZPH',
    KH: 'KHLBXSZB KHXSPH KHHKPH KHYSPH',
    JX: 'SCRYCZTJB',
    ZJ: 'XJYH',
    SC: '',
    AZ: '',
    BB_KC: '',
    SH: '',
  };

  get chartModuleGroups() {
    return this.state;
  }

  async load(modules: Module[], hasJf: boolean) {
    this.arrange(hasJf ? modules : modules.filter(({code}) => !jfChartModuleCodeSet.has(code)));
  }
}

/** The module groups of the chart-list tab. */
export const TLChartModuleService = new ChartModuleService();
