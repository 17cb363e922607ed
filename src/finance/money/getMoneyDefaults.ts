import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';

/**
 * What a new document about money starts with: the user, their department, and the account that is known to pay, else the
 * one that the tally set uses.
 */
export const getMoneyDefaults = async (
  tallySetId?: number,
  account?: {accountId: number; accountName?: string},
) => ({
  ...RequestParamsUtils.getDefaultManagerParams(),
  ...RequestParamsUtils.getDefaultDepartmentParams(),
  ...(account ?? (await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId))),
});

/**
 * The department on which a bill that settles a single other one is booked: the one that the user looks at. Who has none
 * looks at -1, which no bill may keep.
 */
export const getMyDepartmentId = () =>
  Math.max(Number(RequestParamsUtils.getMyDepartmentParams().departmentId), 0);
