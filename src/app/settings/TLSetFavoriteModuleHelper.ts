import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLRoleService} from '@/core/state/TLRoleService';
import {t} from '@/i18n/translate';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import type {HomeModuleService} from '@/modules/HomeModuleService';
import type {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {TLHomeChartModuleService} from '@/modules/TLHomeChartModuleService';
import {TLHomeFavoriteModuleService} from '@/modules/TLHomeFavoriteModuleService';
import {TLHomeInterestModuleService} from '@/modules/TLHomeInterestModuleService';
import {TLWorkBenchFavoriteModuleService} from '@/modules/TLWorkBenchFavoriteModuleService';
import {TLWorkBenchModuleService} from '@/modules/TLWorkBenchModuleService';

export type FavoriteModuleSection = {sectionTitle: string; data: Module[]};

/** One place in the app whose modules the user chooses: what there is, what is chosen, and how that is saved. */
export abstract class TLSetFavoriteModuleHelper {
  abstract readonly title: string;
  abstract getAllModules(): FavoriteModuleSection[];
  abstract getInitialFavoriteModules(): Module[];
  abstract saveFavoriteModules(modules: Module[]): Promise<void>;
}

/** A row of the home screen, which each role has for itself. */
abstract class HomeHelper<Kind extends Module = Module> extends TLSetFavoriteModuleHelper {
  protected abstract readonly service: HomeModuleService<Kind>;

  override getAllModules() {
    return [{sectionTitle: '', data: this.service.allModules}];
  }

  override getInitialFavoriteModules() {
    return this.service.activeModules;
  }

  override saveFavoriteModules(modules: Kind[]) {
    const roleCode = TLRoleService.activeRole?.code ?? '';
    return this.service.setActiveModules(LoginDataServiceUtils.getUserUniqueId(), roleCode, modules);
  }
}

class TLSetHomeScreenInterestHelper extends HomeHelper {
  readonly title = t('business:set_favorite_module.interest_module');
  protected readonly service = TLHomeInterestModuleService;
}

class TLSetHomeScreenFastAppHelper extends HomeHelper {
  readonly title = t('business:set_favorite_module.fast_app');
  protected readonly service = TLHomeFavoriteModuleService;
}

class TLSetHomeScreenChartHelper extends HomeHelper<HomeChartModule> {
  readonly title = t('business:set_favorite_module.dashboard');
  protected readonly service = TLHomeChartModuleService;
}

class TLSetWorkBenchFastAppHelper extends TLSetFavoriteModuleHelper {
  readonly title = t('business:set_favorite_module.common_app');

  override getAllModules() {
    const groups = TLWorkBenchModuleService.workBenchModuleGroups;
    return groups.map(({groupCode, data}) => ({sectionTitle: moduleName(groupCode), data}));
  }

  override getInitialFavoriteModules() {
    return TLWorkBenchFavoriteModuleService.favoriteModules;
  }

  override saveFavoriteModules(modules: Module[]) {
    const userKey = LoginDataServiceUtils.getUserUniqueId();
    return TLWorkBenchFavoriteModuleService.setFavoriteModules(userKey, modules);
  }
}

const helpers = {
  HomeScreenInterest: TLSetHomeScreenInterestHelper,
  HomeScreenFastApp: TLSetHomeScreenFastAppHelper,
  HomeScreenChart: TLSetHomeScreenChartHelper,
  WorkBenchFastApp: TLSetWorkBenchFastAppHelper,
};

export type SetFavoriteModuleType = keyof typeof helpers;

export const createSetFavoriteModuleHelper = (type: SetFavoriteModuleType): TLSetFavoriteModuleHelper =>
  new helpers[type]();
