import {StatefulService} from '@/core/state/StatefulService';
import {inOrder} from '@/core/util/inOrder';
import {type ModuleGroup, modulesToModuleGroups} from '@/modules/moduleGroups';
import type {Module} from './Module';

/** The base of the services that hold the module groups of one tab. */
export abstract class ModuleGroupService extends StatefulService<ModuleGroup[]> {
  /** Marks the tab's modules and its group roots. */
  protected abstract readonly groupId: number;
  /** The groups as they show, each with the codes of its modules as they show. What is not listed comes last. */
  protected abstract readonly order: Record<string, string>;

  constructor() {
    super([]);
  }

  protected arrange(modules: Module[]) {
    // Several roles may hold one module: the first of each code shows.
    const shown = new Map<string, Module>();
    for (const module of modules) {
      if (module.groupId === this.groupId && !shown.has(module.code)) shown.set(module.code, module);
    }
    const groups = modulesToModuleGroups([...shown.values()]).map((group) => ({
      ...group,
      data: inOrder(group.data, (this.order[group.groupCode] ?? '').split(' '), ({code}) => code),
    }));
    this.state = inOrder(groups, Object.keys(this.order), ({groupCode}) => groupCode);
  }
}
