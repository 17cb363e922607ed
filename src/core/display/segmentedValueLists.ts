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

export const DEFAULT_DELIVER_TIME_VALUES = list('delivery_time', {
  unset: undefined,
  morning: 'A',
  noon: 'B',
  afternoon: 'C',
  evening: 'D',
});
