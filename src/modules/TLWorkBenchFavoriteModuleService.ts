import {StatefulService} from '@/core/state/StatefulService';
import {stored} from '@/core/state/stored';
import {type Module, modulesOfCodes} from './Module';

/** The user's favourites, first on the workbench. A favourite may be of any surface and any role of the user. */
class WorkBenchFavoriteModuleService extends StatefulService<Module[]> {
  constructor() {
    super([]);
  }

  get favoriteModules() {
    return this.state;
  }

  load(userKey: string, modules: Module[]) {
    return this.become(async () =>
      modulesOfCodes((await stored.workbenchFavoriteModule.get(userKey)) ?? [], modules),
    );
  }

  setFavoriteModules(userKey: string, modules: Module[]) {
    return this.become(async () => {
      const codes = modules.map(({code}) => code);
      await stored.workbenchFavoriteModule.set(codes, userKey);
      return modules;
    });
  }
}

export const TLWorkBenchFavoriteModuleService = new WorkBenchFavoriteModuleService();
