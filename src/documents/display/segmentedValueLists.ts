import type {TextKey} from '@/i18n/TextKey';
import {lookUpText} from '@/i18n/translate';

/**
 * The choices of fields that offer a few fixed values. What stands for no condition has no value. Each list is a
 * function: it gives a new list in the current language.
 */

type PathOf<Key> = Key extends `business:segmented_values.${infer Path}` ? Path : never;
type Group<Path = PathOf<TextKey>> = Path extends `${infer Name}.${string}` ? Name : never;
type OptionOf<Name extends string, Path = PathOf<TextKey>> = Path extends `${Name}.${infer Option}`
  ? Option
  : never;

/** Each option of a group of texts with the value that the server knows it by, in the order in which they show. */
const list =
  <Name extends Group>(group: Name, values: Readonly<Record<OptionOf<Name>, string | undefined>>) =>
  () =>
    Object.entries<string | undefined>(values).map(([option, value]) => ({
      label: lookUpText(`business:segmented_values.${group}.${option}`),
      value,
    }));

const yesOrNo = <Yes extends string, No extends string>(yes: Yes, no: No) =>
  ({unlimited: undefined, [yes]: 'Y', [no]: 'N'}) as Record<'unlimited' | Yes | No, string | undefined>;

/** The same for what can also be done in part, or not apply at all. */
const yesNoOrPartly = <Yes extends string, No extends string>(yes: Yes, no: No) => ({
  ...yesOrNo(yes, no),
  partially: 'P',
  none: 'E',
});

export const YES_OR_NO_VALUES = list('yes_or_no', yesOrNo('yes', 'no'));
export const DEFAULT_CUSTOMER_STATUS_VALUES = list('customer_status', yesOrNo('normal', 'disabled'));
export const DEFAULT_EXAMINED_VALUES = list('examined', yesOrNo('examined', 'unexamined'));
export const DEFAULT_COMPLETED_VALUES = list('completed', yesOrNo('completed', 'uncompleted'));
export const DEFAULT_DELIVERED_VALUES = list('delivered', yesNoOrPartly('delivered', 'undelivered'));
export const DEFAULT_SETUPED_VALUES = list('setup', yesNoOrPartly('setup', 'unsetup'));
export const DEFAULT_COLLECTED_VALUES = list('collected', yesOrNo('collected', 'uncollected'));
/** Here "all" is a value of its own. */
export const DEFAULT_RECEIVED_VALUES = list('received', {all: 'A', received: 'Y', unreceived: 'N'});
export const DEFAULT_INVOED_VALUES = list('invoiced', yesNoOrPartly('invoiced', 'uninvoiced'));
export const DEFAULT_ADJUSTED_VALUES = list('adjusted', yesOrNo('adjusted', 'unadjusted'));
export const DEFAULT_CLOSED_VALUES = list('closed', yesOrNo('closed', 'unclosed'));
export const DEFAULT_FAVED_VALUES = list('faved', yesOrNo('faved', 'unfaved'));
export const DEFAULT_CONTRACTED_VALUES = list('contracted', yesOrNo('contracted', 'uncontracted'));
export const DEFAULT_BILLTYPE_VALUES = list('bill_type', {
  unlimited: undefined,
  normal: 'N',
  rework: 'R',
  sample: 'T',
});
export const DEFAULT_SIGNED_VALUES = list('signed', yesOrNo('signed', 'unsigned'));
/** Whether a delivery was in time. */
export const DEFAULT_DELIVERED_VALUES2 = list('delivery_status', {
  unlimited: undefined,
  on_time: 'OK',
  overdue: 'TO',
});
export const DEFAULT_GATHERED_VALUES = list('gathered', {
  unlimited: undefined,
  gathered: 'Y',
  partially: 'P',
  ungathered: 'N',
});
export const DEFAULT_PAIED_VALUES = list('paid', yesOrNo('paid', 'unpaid'));
export const DEFAULT_CHECKED_VALUES = list('checked', yesOrNo('checked', 'unchecked'));
export const DEFAULT_CREDITED_VALUES = list('credited', yesOrNo('exceeded', 'not_exceeded'));

const timesOfDay = {morning: 'A', noon: 'B', afternoon: 'C', evening: 'D'};
export const DEFAULT_DELIVER_TIME_VALUES = list('delivery_time', {unset: undefined, ...timesOfDay});
export const DEFAULT_DELIVER_TIME_FILTER_VALUES = list('delivery_time_filter', {
  unlimited: undefined,
  ...timesOfDay,
});

export const DEFAULT_PICK_VALUES = list('pick', yesOrNo('picked', 'unpicked'));
/** Whether the warehouse has issued what was asked for: here "Y" is partly. */
export const DEFAULT_OUTED_VALUES = list('outed', {
  unlimited: undefined,
  outed: 'A',
  partially: 'Y',
  unouted: 'N',
});
