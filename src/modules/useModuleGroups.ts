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
