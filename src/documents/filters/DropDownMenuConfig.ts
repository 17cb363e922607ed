import type {ReactNode} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';

/** One entry of a drop-down above a list. */
export class DropDownMenuItem {
  constructor(
    readonly label: string,
    /** Laid over the list's parameters when it is picked. A key without a value takes that parameter away. */
    readonly value: Params,
    /** Stands for no filter, and looks like that. Which entry is chosen, the list's parameters alone say. */
    readonly isDefault = false,
    readonly hasIcon = false,
  ) {}

  renderIcon(_size: number, _color: string): ReactNode {
    return null;
  }
}

/** A drop-down above a list: its name and its entries. */
export class DropDownMenuConfig {
  /** Whether the server has more entries: they are asked for when the menu first opens. */
  readonly haveToGetDataAsync: boolean = false;

  constructor(
    readonly title: string,
    readonly data: DropDownMenuItem[],
  ) {}

  /** What stands in the menu while the list is filtered by something that no entry offers. */
  describe(_params: Params): DropDownMenuItem | undefined {
    return undefined;
  }

  /** All entries, in place of those above; none keeps them. */
  async getDataAsync(): Promise<DropDownMenuItem[]> {
    return [];
  }
}
