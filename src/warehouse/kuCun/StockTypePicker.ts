import {t} from '@/i18n/translate';
import {ListPicker} from '@/forms/pickers/ListPicker';

export const stockTypes = () => [
  {label: t('business:stock_type.lower_min'), value: 'LOWER_MIN' as const},
  {label: t('business:stock_type.upper_max'), value: 'UPPER_MAX' as const},
  {label: t('business:stock_type.upper_zero'), value: 'UPPER_ZERO' as const},
];

/** Whether there is too little of a material, too much, or any at all. */
export class StockTypePicker extends ListPicker {
  readonly name = 'StockTypePicker';

  protected getAll() {
    return stockTypes();
  }
}
