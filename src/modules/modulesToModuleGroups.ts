import {type Module, moduleName} from './Module';

/** The modules under one group root, which gives the group its code and name. */
export type ModuleGroup = {groupName: string; groupCode: string; data: Module[]};

/** One group for each root: its children, each followed by its own. Deeper ones and empty groups are left out. */
export function modulesToModuleGroups(modules: Module[]): ModuleGroup[] {
  const childrenOf = (parent: Module) => modules.filter(({pid}) => pid === parent.id);
  return modules
    .filter(({pid}) => pid === -1)
    .map((root) => ({
      groupName: moduleName(root.code),
      groupCode: root.code,
      data: childrenOf(root).flatMap((child) => [child, ...childrenOf(child)]),
    }))
    .filter(({data}) => data.length > 0);
}
