import {createServiceHook} from '@/core/state/createServiceHook';
import {TLCustomDataService, type CustomData} from '@/core/state/TLCustomDataService';
import {t} from '@/i18n/translate';

/** The user's own settings on this phone; nothing until they have been loaded. */
export const useCustomData = createServiceHook(
  TLCustomDataService,
  'changed',
  () => TLCustomDataService.customData,
);

export async function changeCustomData(change: CustomData) {
  const {customData} = TLCustomDataService;
  if (!customData) throw new Error(t('screens:common_setting.user_data_init_failed'));
  await TLCustomDataService.setCustomData({...customData, ...change});
}
