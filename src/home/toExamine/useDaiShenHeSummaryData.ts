import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {useFigures} from '../useFigures';

/** How many documents of a kind wait for the user. Kinds come in groups. */
export type CountToExamine = {parentCode: string; code: string; label?: string; value?: number | null};

/** What waits to be examined. */
export const useDaiShenHeSummaryData = () =>
  useFigures(['DaiShenHeSummary'], () =>
    createHTTPTask<CountToExamine[] | null>(
      ServerEndpoints.DaiShenHeSummary,
      RequestParamsUtils.getExaminePrivilegeCodeParams(),
    ),
  );
