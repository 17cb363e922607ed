import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import {SortAmountDownIcon, SortAmountUpIcon, SortIcon} from '@/ui/icons/AppIcons';
import {DropDownMenuConfig, DropDownMenuItem} from './DropDownMenuConfig';

const icons = {amountUp: SortAmountUpIcon, amountDown: SortAmountDownIcon, sort: SortIcon};
export type SortIconType = keyof typeof icons;

export function renderIconWithSortIconType(type: SortIconType, size: number, color: string) {
  const Icon = icons[type];
  return <Icon size={size} color={color} />;
}

export class DropDownMenuItemWithSortIcon extends DropDownMenuItem {
  constructor(
    label: string,
    value: Params,
    isDefault: boolean,
    readonly iconType: SortIconType,
  ) {
    super(label, value, isDefault, true);
  }

  override renderIcon(size: number, color: string) {
    return renderIconWithSortIconType(this.iconType, size, color);
  }
}

/** One order in which a list can be sorted, by convention `{sortType: 'ORDER_DATE_D'}`. */
export class QuickSortOption {
  constructor(
    readonly label: string,
    readonly value: Params,
    readonly type: SortIconType = 'amountDown',
    readonly isDefault = false,
  ) {}
}

/** The drop-down that sorts a list. */
export class QuickSortConfig extends DropDownMenuConfig {
  constructor(readonly options: QuickSortOption[]) {
    super(
      t('business:quick_sort.title'),
      options.map(
        ({label, value, isDefault, type}) => new DropDownMenuItemWithSortIcon(label, value, isDefault, type),
      ),
    );
  }

  /** The server's own order first, then its `sortType` codes with their labels. Those in "_A" sort upwards. */
  static of(defaultLabel: string, sortTypes: Record<string, string>) {
    const iconOf = (sortType: string) => (sortType.endsWith('_A') ? 'amountUp' : 'amountDown');
    return new QuickSortConfig([
      new QuickSortOption(defaultLabel, {sortType: undefined}, 'sort', true),
      ...Object.entries(sortTypes).map(
        ([sortType, label]) => new QuickSortOption(label, {sortType}, iconOf(sortType)),
      ),
    ]);
  }
}
