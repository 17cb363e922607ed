import type {Module} from './Module';
import {ModuleGroupService} from './ModuleGroupService';

class CreateAndScanService extends ModuleGroupService {
  protected override groupId = 5;
  protected override order = {
    SM: 'SMKG SMCXJD SMWG SMDJCL SMSH SMQS SMSK AZSMPZ AZSMWG',
    XZ_KHYW: 'XZKH XZBJD XZYWD XZSWD XZAZD',
    XZ_ZZ: 'XZLL',
    XZ_WX: 'XZWXS XZWXD XZWXSHD',
    XZ_CG: 'XZGYS XZCGD XZTHD',
    XZ_KC: 'XZRKD XZCKD XZDBD XZPDD',
    XZ_ZW: 'XZSKD XZQTSKD XZKPD XZFKD XZFYD XZTZD XZZZQKD XZZJJRD XZZJJCD',
    XZ_JX: 'XZCZ',
  };

  get moduleGroups() {
    return this.state;
  }

  load(modules: Module[]) {
    this.arrange(modules);
  }
}

/** The module groups of the create-and-scan tab. */
export const CreateAndScanModuleService = new CreateAndScanService();
