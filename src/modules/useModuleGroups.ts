import {useMemo} from 'react';
import {type ModuleGroup, moduleName} from '@/core/display/moduleGroups';
import {createServiceHook} from '@/core/state/createServiceHook';
import {CreateAndScanModuleService} from './CreateAndScanModuleService';
import {TLChartModuleService} from './TLChartModuleService';
import {TLWorkBenchFavoriteModuleService} from './TLWorkBenchFavoriteModuleService';
import {TLWorkBenchModuleService} from './TLWorkBenchModuleService';

/** What the three tabs of modules show. */

export const useCreateAndScanScreenData = createServiceHook(
  CreateAndScanModuleService,
  'changed',
  () => CreateAndScanModuleService.moduleGroups,
);

export const useChartModules = createServiceHook(
  TLChartModuleService,
  'changed',
  () => TLChartModuleService.chartModuleGroups,
);

export const useWorkBenchModules = createServiceHook(
  TLWorkBenchModuleService,
  'changed',
  () => TLWorkBenchModuleService.workBenchModuleGroups,
);

export const useWorkBenchFavoriteModules = createServiceHook(
  TLWorkBenchFavoriteModuleService,
  'changed',
  () => TLWorkBenchFavoriteModuleService.favoriteModules,
);

const FAVORITES = 'WORK_BENCH_FAVORITE_MODULES';

/** The workbench's groups. The favourites come first, even while there are none: there the user adds some. */
export function useWorkBenchData(): ModuleGroup[] {
  const groups = useWorkBenchModules();
  const data = useWorkBenchFavoriteModules();
  return useMemo(
    () => [{groupCode: FAVORITES, groupName: moduleName(FAVORITES), data}, ...groups],
    [groups, data],
  );
}
