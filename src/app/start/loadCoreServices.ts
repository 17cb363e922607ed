import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLMyDepartmentService} from '@/core/state/TLMyDepartmentService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {UserAvatarService} from '@/core/state/UserAvatarService';
import {t} from '@/i18n/translate';
import {CreateAndScanModuleService} from '@/modules/CreateAndScanModuleService';
import {RoleServiceUtils} from '@/modules/RoleServiceUtils';
import {serviceLoads} from '@/modules/serviceLoads';
import {TLChartModuleService} from '@/modules/TLChartModuleService';
import {TLModuleService} from '@/modules/TLModuleService';
import {TLWorkBenchFavoriteModuleService} from '@/modules/TLWorkBenchFavoriteModuleService';
import {TLWorkBenchModuleService} from '@/modules/TLWorkBenchModuleService';

/** Fills every service that depends on the login, from the login data. One load never mixes with another. */
export function loadCoreServices() {
  return serviceLoads.run(load);
}

async function load() {
  const {loginData} = TLLoginDataService;
  if (!loginData) throw new Error(t('business:app_startup.login_data_not_initialized'));
  const userKey = LoginDataServiceUtils.getUserUniqueId();
  const operations = LoginDataServiceUtils.getAllOperations();

  // The order matters: the surfaces of the app choose from the modules, those of the home screen by the role, and its
  // charts cover the department.
  OperationService.load(operations, loginData.userType === 1);
  TLModuleService.load(LoginDataServiceUtils.getAllModules(), operations);
  const {modules} = TLModuleService;
  await SystemConfigService.load();
  await TLTallySetService.load(userKey, LoginDataServiceUtils.getTallySet());
  await TLRoleService.load(userKey, LoginDataServiceUtils.getRoles());
  await TLMyDepartmentService.load(userKey, LoginDataServiceUtils.getDepartment());
  await RoleServiceUtils.loadHomeModules();
  await TLWorkBenchFavoriteModuleService.load(userKey, modules);
  TLWorkBenchModuleService.load(modules);
  CreateAndScanModuleService.load(modules);
  await TLChartModuleService.load(modules, LoginDataServiceUtils.hasJf());
  await TLCustomDataService.load(userKey);
  UserAvatarService.avatarUrl = LoginDataServiceUtils.getAvatarUrl();
}
