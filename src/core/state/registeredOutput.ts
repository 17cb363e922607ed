import {useLanguage} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {createServiceHook} from './createServiceHook';
import {TLCustomDataService} from './TLCustomDataService';

/** The ways in which production output is registered by scanning; the user picks one. */
export function getRegisteredOutputItems() {
  const common = {icon: 'home', enabled: 'N', type: 'REGISTERED_OUTPUT'};
  return [
    {
      ...common,
      id: 1,
      code: 'CGMS',
      name: t('business:registered_output.normal_mode'),
      desc: t('business:registered_output.normal_mode_desc'),
    },
    {
      ...common,
      id: 2,
      code: 'KJMS',
      name: t('business:registered_output.quick_mode'),
      desc: t('business:registered_output.quick_mode_desc'),
    },
    {
      ...common,
      id: 3,
      code: 'HHMS',
      name: t('business:registered_output.multi_select_mode'),
      desc: t('business:registered_output.multi_select_mode_desc'),
    },
  ];
}

export type RegisteredOutputItem = ReturnType<typeof getRegisteredOutputItems>[number];

const useCode = createServiceHook(
  TLCustomDataService,
  'changed',
  () => TLCustomDataService.customData?.registeredOutputCode ?? 'CGMS',
);

export function useRegisteredOutput(): RegisteredOutputItem | undefined {
  const code = useCode();
  useLanguage(); // the items are built in the current one
  return getRegisteredOutputItems().find((item) => item.code === code);
}
