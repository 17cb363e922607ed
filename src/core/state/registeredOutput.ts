import {useLanguage} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {createServiceHook} from './createServiceHook';
import {TLCustomDataService} from './TLCustomDataService';

const modes = [
  ['CGMS', 'normal_mode'],
  ['KJMS', 'quick_mode'],
  ['HHMS', 'multi_select_mode'],
] as const;

/** The ways in which production output is registered by scanning; the user picks one. */
export function getRegisteredOutputItems() {
  return modes.map(([code, mode], index) => ({
    id: index + 1,
    code,
    name: t(`business:registered_output.${mode}`),
    desc: t(`business:registered_output.${mode}_desc`),
    icon: 'home',
    enabled: 'N',
    type: 'REGISTERED_OUTPUT',
  }));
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
