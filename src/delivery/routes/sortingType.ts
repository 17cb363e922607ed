import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {stored} from '@/core/state/stored';

/**
 * How the user reads a running route. "DH" (导航) is the order in which they drive; "JH" (拣货) is the reverse: what is
 * delivered last goes into the van first.
 */
export type SortingType = 'JH' | 'DH';

const keyOf = (routeId?: number) => [`${routeId}`, LoginDataServiceUtils.getUserUniqueId()] as const;

export const getSortingType = async (routeId?: number): Promise<SortingType> =>
  (await stored.deliveryPointSortingType.get(...keyOf(routeId))) ?? 'JH';

export const setSortingType = (routeId: number, sortingType: SortingType) =>
  stored.deliveryPointSortingType.set(sortingType, ...keyOf(routeId));
