import {lookUpText} from '@/i18n/translate';
import type {Module} from '@/modules/Module';

export type ModuleTree = {module: Module; childs: ModuleTree[]};

/** The modules under one group root, which gives the group its code and name. */
export type ModuleGroup = {groupName: string; groupCode: string; data: Module[]};

const ROOT = -1;

/** The name that shows: the server's own `name` is in one language only. */
export const moduleName = (code: string) => lookUpText(`system:module_name.${code}`);

/** The roots with their children and grandchildren; what lies deeper is left out. */
export function modulesToTrees(modules: Module[]): ModuleTree[] {
  let waiting = modules;
  // A module hangs in one place: several roles may hold its parent.
  const takeBelow = (parentId: number) => {
    const taken = waiting.filter(({pid}) => pid === parentId);
    waiting = waiting.filter(({pid}) => pid !== parentId);
    return taken;
  };
  const toTree =
    (levelsBelow: number) =>
    (module: Module): ModuleTree => ({
      module,
      childs: levelsBelow > 0 ? takeBelow(module.id).map(toTree(levelsBelow - 1)) : [],
    });
  return takeBelow(ROOT).map(toTree(2));
}

/** One group for each root that has children; each child is followed by its own. */
export function modulesToModuleGroups(modules: Module[]): ModuleGroup[] {
  return modulesToTrees(modules)
    .map(({module: {code}, childs}) => ({
      groupName: moduleName(code),
      groupCode: code,
      data: childs.flatMap(({module, childs: below}) => [module, ...below.map((leaf) => leaf.module)]),
    }))
    .filter(({data}) => data.length > 0);
}
