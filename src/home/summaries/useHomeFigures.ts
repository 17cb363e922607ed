import {useIsFocused} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {createHTTPTask, type Flag} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {untilAborted} from '@/core/query/untilAborted';

/** Missing or null where there is nothing to add up. */
export type Sum = number | null | undefined;
export type DepartmentOutputValue = {monthOutputValueSum?: Sum; todayOutputValueSum?: Sum};
export type DepartmentAchievement = {monthAchievementCostSum?: Sum; todayAchievementCostSum?: Sum};

type DepartmentId = number | string;

/** What a department has put out this month and today; without one, what the user has. */
export function useHomeDepartmentOutputValue(
  roleType: string,
  timestamp: string,
  departmentId?: DepartmentId,
) {
  const path = ServerEndpoints.queryDepartmentOutputValue;
  return useFigures<DepartmentOutputValue>(['HomeOutputValue', roleType, timestamp, departmentId], path);
}

/** What has been sold this month and today. */
export function useHomeDepartmentAchievement(
  roleType: string,
  timestamp: string,
  departmentId?: DepartmentId,
) {
  const path = ServerEndpoints.queryDepartmentAchievement;
  // The server finds the salesperson by the token: it wants no other login field.
  return useFigures<DepartmentAchievement>(['HomeAchievement', roleType, timestamp, departmentId], path, [
    'tallySetIds',
  ]);
}

type FiguresKey = [name: string, roleType: string, timestamp: string, departmentId?: DepartmentId];

/** Asked once for each refresh of the home screen: the time stamp stands for it and isn't sent. */
function useFigures<Data extends object>(queryKey: FiguresKey, path: string, flags?: Flag[]) {
  const [, roleType, , departmentId] = queryKey;
  const isFocused = useIsFocused();
  return useQuery({
    queryKey,
    queryFn: async ({signal}) => {
      const task = createHTTPTask<Data | null>(path, {roleType, departmentId}, 'post', flags);
      return (await untilAborted(task, signal)) ?? ({} as Data);
    },
    // Tally sets are chosen on another screen: the new figures wait for the way back.
    enabled: isFocused,
    staleTime: Infinity,
  });
}
