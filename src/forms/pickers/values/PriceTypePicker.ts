import {t} from '@/i18n/translate';
import {ListPicker} from '../ListPicker';

export type PriceType = 'AMOUNT' | 'AREA' | 'LENG_M' | 'LENG_W' | 'LENG_H' | 'LENG_C';

/** What the price of an item counts: pieces, square metres, or the length of a side. */
export class PriceTypePicker extends ListPicker {
  readonly name = 'PriceTypePicker';

  protected getAll(): {label: string; value: PriceType}[] {
    return [
      {label: t('business:price_type.amount'), value: 'AMOUNT'},
      {label: t('business:price_type.area'), value: 'AREA'},
      {label: t('business:price_type.length_main'), value: 'LENG_M'},
      {label: t('business:price_type.length_width'), value: 'LENG_W'},
      {label: t('business:price_type.length_height'), value: 'LENG_H'},
      {label: t('business:price_type.length_circumference'), value: 'LENG_C'},
    ];
  }
}
