import {readNumberOrZero} from '@/forms/fields/readNumber';
import type {ExamineItem} from './ExamineOrderData';

/** Text boxes hold texts: between an item and its form, `times` changes its type. */

export function examineYeWuDanItemToFormValuesModel(item: ExamineItem): ExamineItem<string> {
  return {...item, wpList: item.wpList?.map((entry) => ({...entry, times: entry.times?.toString()}))};
}

export function examineYeWuDanItemFormValuesToModel(values: ExamineItem<string>): ExamineItem {
  return {
    ...values,
    wpList: values.wpList?.map((entry) => ({...entry, times: readNumberOrZero(entry.times)})),
  };
}
