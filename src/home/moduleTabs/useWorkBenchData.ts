import {useMemo} from 'react';
import {useLanguage} from '@/i18n/Localization';
import {type ModuleGroup, moduleName} from '@/modules/moduleGroups';
import {useWorkBenchFavoriteModules, useWorkBenchModules} from '@/modules/useModuleGroups';

/** The code of the group that the user puts together. */
export const FAVORITES = 'WORK_BENCH_FAVORITE_MODULES';

/**
 * The workbench's groups. The favourites come first, even while there are none: there the user adds some. A search
 * looks at the names as they show, and leaves the favourites out: they stand in their own groups too.
 */
export function useWorkBenchData(searchText = ''): ModuleGroup[] {
  const groups = useWorkBenchModules();
  const favorites = useWorkBenchFavoriteModules();
  const language = useLanguage();
  return useMemo(() => {
    if (!searchText)
      return [{groupCode: FAVORITES, groupName: moduleName(FAVORITES), data: favorites}, ...groups];
    return groups
      .map((group) => ({
        ...group,
        data: group.data.filter(({code}) => moduleName(code).includes(searchText)),
      }))
      .filter(({data}) => data.length > 0);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the names are in the current language
  }, [groups, favorites, searchText, language]);
}
