import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import type {TLSettingOption} from '@/core/state/TLSettings';
import type {PickerValue} from '@/core/util/PickerValue';

/** Who is named in new output records: the user, until they have set another. Nobody while the server is asked. */
export function getCurrentOutputPerson({data}: {data?: TLSettingOption}): PickerValue | undefined {
  if (!data || data.value) return data;
  return {value: LoginDataServiceUtils.getStafferId(), label: LoginDataServiceUtils.getStafferName()};
}
