import {OperationService} from '@/core/state/OperationService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';

/** Whether the stock's value shows: to those who may know, as long as they want to see it. */
export const showCost = () =>
  OperationService.showStorageCost && TLCustomDataService.customData?.showStockCost === 'Y';
