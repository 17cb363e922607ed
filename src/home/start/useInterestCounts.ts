import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {Module} from '@/modules/Module';
import {getCounter} from '../interest/counters';
import {useFigures} from '../useFigures';

type Counts = Record<string, number | undefined>;

function queryInterestModuleStatusData(codes: string[], roleType: string) {
  return createHTTPTask<Counts | null>(ServerEndpoints.InterestModuleStatus, {
    eventType: codes.join(','),
    ...RequestParamsUtils.getStafferParams(),
    roleType,
    ...(codes.includes('DSH') && RequestParamsUtils.getExaminePrivilegeCodeParams()),
  });
}

/**
 * How many documents wait behind each of the modules, asked when they are first in sight. A late answer, of another role
 * or from before a refresh, reaches nobody.
 */
export function useInterestCounts(modules: Module[], timestamp: string, isInSight: boolean) {
  const codes = modules.map(({code}) => code);
  // After a switch of the role its modules come a moment later, so the role is read from them.
  const roleCode = modules[0]?.roleCode ?? '';
  const {data, isLoading} = useFigures(
    ['InterestModuleStatus', roleCode, codes, timestamp],
    () => queryInterestModuleStatusData(codes, roleCode),
    isInSight && codes.length > 0,
  );
  return {isLoading, countOf: (code: string) => data?.[getCounter(code)?.field ?? '']};
}
