import {StatefulService} from '@/core/state/StatefulService';
import type {StoredValue} from '@/core/state/StoredValue';
import {type Module, modulesOfCodes} from './Module';

type HomeModules<Kind> = {allModules: Kind[]; activeModules: Kind[]};

/** The base of the services that hold one row of the home screen: what the active role offers and what shows. */
export abstract class HomeModuleService<Kind extends Module = Module> extends StatefulService<
  HomeModules<Kind>
> {
  /** The codes that the user chose, in their order. */
  protected abstract readonly choice: StoredValue<string[], [userKey: string, roleCode: string]>;
  /** The codes that a role shows until the user has chosen. */
  protected abstract readonly defaults: Record<string, string>;

  constructor() {
    super({allModules: [], activeModules: []});
  }

  get allModules() {
    return this.state.allModules;
  }

  get activeModules() {
    return this.state.activeModules;
  }

  setActiveModules(userKey: string, roleCode: string, activeModules: Kind[]) {
    return this.become(async () => {
      const codes = activeModules.map(({code}) => code);
      await this.choice.set(codes, userKey, roleCode);
      return {...this.state, activeModules};
    });
  }

  /** A chosen module that is no longer granted is left out, but stays chosen: the grant may come back. */
  protected choose(userKey: string, roleCode: string, candidates: Kind[]) {
    return this.become(async () => {
      const allModules = candidates.filter((module) => module.roleCode === roleCode);
      const chosen = await this.choice.get(userKey, roleCode);
      const codes = chosen ?? (this.defaults[roleCode] ?? '').split(' ');
      return {allModules, activeModules: modulesOfCodes(codes, allModules)};
    });
  }
}
