import type {Role} from '@/core/state/LoginData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLRoleService} from '@/core/state/TLRoleService';
import {serviceLoads} from './serviceLoads';
import {TLHomeChartModuleService} from './TLHomeChartModuleService';
import {TLHomeFavoriteModuleService} from './TLHomeFavoriteModuleService';
import {TLHomeInterestModuleService} from './TLHomeInterestModuleService';
import {TLModuleService} from './TLModuleService';

export class RoleServiceUtils {
  /** Makes a role the active one and fills the home screen for it. Of two quick switches the later one stays. */
  static switchRole(role: Role) {
    return serviceLoads.run(async () => {
      await TLRoleService.setActiveRole(LoginDataServiceUtils.getUserUniqueId(), role);
      await RoleServiceUtils.loadHomeModules();
    });
  }

  /** Fills the rows of the home screen for the active role. */
  static async loadHomeModules() {
    const userKey = LoginDataServiceUtils.getUserUniqueId();
    const roleCode = TLRoleService.activeRole?.code ?? '';
    const {modules} = TLModuleService;
    await TLHomeInterestModuleService.load(userKey, roleCode, modules);
    await TLHomeFavoriteModuleService.load(userKey, roleCode, modules);
    await TLHomeChartModuleService.load(userKey, roleCode, LoginDataServiceUtils.hasJf(), modules);
  }
}
