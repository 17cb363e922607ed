import {SystemConfigService} from '@/core/state/SystemConfigService';
import {FormFieldTallySet} from '@/forms/fields/commonFields';
import type {CustomerType} from './Customer';

/** Whether the company keeps the customers of each kind by tally set. */
const hasTallySets = {
  CLIENT: () => SystemConfigService.hasClientTallySet(),
  PROVIDER: () => SystemConfigService.data?.provTs === 'Y',
  COOPERATOR: () => SystemConfigService.data?.coopTs === 'Y',
};

/** The last row of most filters of customers; none where the company doesn't part them so. */
export const tallySetFilter = (customerType?: CustomerType) =>
  customerType && hasTallySets[customerType]() ? [new FormFieldTallySet()] : [];
