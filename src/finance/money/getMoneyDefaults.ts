import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';

/** What a new document about money starts with: the user, their department and the account that the tally set uses. */
export const getMoneyDefaults = async (tallySetId?: number) => ({
  ...RequestParamsUtils.getDefaultManagerParams(),
  ...RequestParamsUtils.getDefaultDepartmentParams(),
  ...(await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId)),
});
