import {useQuery} from '@tanstack/react-query';
import {mergeParams} from '../net/mergeParams';
import {ServerEndpoints} from '../net/ServerEndpoints';
import type {Params} from '../net/SimpleHTTPService';
import type {Page} from '../query/usePages';
import type {PickerValue} from '../util/PickerValue';
import {getPage} from './referenceLists';
import {tallySetParams} from './tallySetParams';
import {TLTallySetService} from './TLTallySetService';

/** The user's own defaults that the server keeps: for each kind the options, one of them enabled. */
export type TLSettingEventType =
  'BILL_TALLY_SET' | 'COLLECTION_PAYMENT_ACCOUNT' | 'SCAN_CODE_WAREHOUSE' | 'OUTPUT_PERSON';

/** One option as the server sends it; `innerBusi` comes with tally sets alone. */
export type TLSettingRow = {id: number; name: string; extra?: string | null; innerBusi?: 'Y' | 'N'};
export type TLSettingOption = PickerValue<TLSettingRow>;

const labels: Partial<Record<TLSettingEventType, (row: TLSettingRow) => string>> = {
  COLLECTION_PAYMENT_ACCOUNT: ({name, extra}) => `${name}(${extra ?? ''})`,
};

export async function getTLSettings(eventType: TLSettingEventType, params?: Params) {
  return (await getTLSettingsPage(eventType, params)).data;
}

export async function getTLSettingsPage(
  eventType: TLSettingEventType,
  params?: Params,
): Promise<Page<TLSettingOption>> {
  // A warehouse may be chosen whatever the lists cover at the moment, so this names all tally sets.
  const scope =
    eventType === 'SCAN_CODE_WAREHOUSE' ? tallySetParams(TLTallySetService.allTallySet) : undefined;
  const body = mergeParams(params, scope, {eventType});
  const {data, hasNextPage} = await getPage<TLSettingRow>(ServerEndpoints.TarselSettingListPage, body);
  return {
    hasNextPage,
    data: data.map((row) => ({label: labels[eventType]?.(row) ?? row.name, value: row.id, extra: row})),
  };
}

/** Without an enabled option this is an empty one: a query may not answer with nothing. */
export async function getEnabledTLSetting(eventType: TLSettingEventType): Promise<TLSettingOption> {
  const [enabled] = await getTLSettings(eventType, {enabled: 'Y'});
  return enabled ?? {label: '', value: undefined};
}

/** Who saves another choice writes it under this key, and the screens that show it follow. */
export function createCurrentTLSettingQueryKey(eventType: TLSettingEventType) {
  return ['CurrentTLSetting', eventType];
}

/** The last answer outlives its screen by a day: the next one shows it while a new one is on its way. */
export function useCurrentTLSettingQuery(eventType: TLSettingEventType) {
  return useQuery({
    queryKey: createCurrentTLSettingQueryKey(eventType),
    queryFn: () => getEnabledTLSetting(eventType),
    gcTime: 86_400_000,
  });
}
