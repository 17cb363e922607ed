import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';

/** Whether workshops are told what their work brings in: the company and the user's rights both have a say. */
export const showsProductionCost = () =>
  SystemConfigService.data?.showOpCost === 'Y' && OperationService.showBusinessBillCost;
