import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useFigures} from '../useFigures';

/** Missing or null where there is nothing to add up. */
export type Sum = number | null | undefined;
export type DepartmentOutputValue = {monthOutputValueSum?: Sum; todayOutputValueSum?: Sum};
export type DepartmentAchievement = {monthAchievementCostSum?: Sum; todayAchievementCostSum?: Sum};

type DepartmentId = number | string;

/**
 * What a department has put out this month and today; without one, what the user has. The time stamp stands for a refresh
 * of the home screen and isn't sent.
 */
export const useHomeDepartmentOutputValue = (
  roleType: string,
  timestamp: string,
  departmentId?: DepartmentId,
) =>
  useFigures(['HomeOutputValue', roleType, timestamp, departmentId], () =>
    createHTTPTask<DepartmentOutputValue | null>(ServerEndpoints.queryDepartmentOutputValue, {
      roleType,
      departmentId,
    }),
  );

/** What has been sold this month and today. */
export const useHomeDepartmentAchievement = (
  roleType: string,
  timestamp: string,
  departmentId?: DepartmentId,
) =>
  useFigures(['HomeAchievement', roleType, timestamp, departmentId], () =>
    // The server finds the salesperson by the token: it wants no other login field.
    createHTTPTask<DepartmentAchievement | null>(
      ServerEndpoints.queryDepartmentAchievement,
      {roleType, departmentId},
      'post',
      ['tallySetIds'],
    ),
  );
