import type {ComponentType} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {Page} from '@/core/query/usePages';
import type {PickerValue} from '@/core/util/PickerValue';
import {PickerViewItem, type PickerViewItemProps} from './PickerViewItem';

export type PickerPage<Extra = unknown> = Page<PickerValue<Extra>>;

type PickerOptions = {
  /** Gives the list a search box. `fieldName` is the parameter that carries the text, "searchKey" without it. */
  searchConfig?: {placeholder?: string; fieldName?: string};
  pageSize?: number;
};

/** Something to choose from: the rows of a server's list, or a fixed one. */
export abstract class Picker<Extra = unknown> {
  abstract readonly name: string;
  readonly searchConfig?: PickerOptions['searchConfig'];
  readonly pageSize: number;

  constructor({searchConfig, pageSize}: PickerOptions = {}) {
    this.searchConfig = searchConfig;
    this.pageSize = pageSize || 20;
  }

  /** One page. The parameters hold `pageSize`, `pageNum`, those of the screen and the search text. */
  abstract getValues(params?: Params): Promise<PickerPage<Extra>>;

  /** The row of one value. */
  getPickerViewItem(): ComponentType<PickerViewItemProps> {
    return PickerViewItem;
  }
}
